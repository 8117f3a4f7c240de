using Engine;

namespace Vostle;

/// <summary>Shows frame after frame on the picture beside it. It plays from its creation; playing again goes on where it stopped.</summary>
public abstract class FrameAnimation : Component, IFrame, IPooled
{
    private Action? on_complete_play;
    private float time_accum;

    public IReadOnlyList<Sprite> frames = [];
    public float fps = 12;
    public bool use_unscaled_time;
    public bool is_looping = true;
    public int cur_frame_idx;
    public bool is_playing = true;

    public void Frame(float dt)
    {
        if (is_playing && frames.Count > 0) Advance(use_unscaled_time ? Clock.RealDt : dt);
    }

    protected abstract void Advance(float dt);

    protected abstract void Show(Sprite frame);

    /// <summary>The number of frames to go on from the shown one: 0 until more than one frame's time has gathered.</summary>
    protected int GetDue(float dt)
    {
        float spf = 1 / fps;
        time_accum += dt;
        return time_accum > spf ? (int)(time_accum / spf) : 0;
    }

    /// <summary>Shows the frame that is due. The time that is left over counts for the next one.</summary>
    protected void ShowDue(int due, int idx)
    {
        cur_frame_idx = idx;
        Show(frames[idx]);
        time_accum -= due / fps;
    }

    protected virtual void ForgetTime() => time_accum = 0;

    void IPooled.Returned()
    {
        ForgetTime();
        SetFrameIdx(0);
    }

    public void CompletePlay()
    {
        ForgetTime();
        is_playing = false;
        on_complete_play.Raise();
    }

    public void Play(Action? on_complete = null)
    {
        on_complete_play = on_complete;
        is_playing = true;
    }

    public void Pause() => is_playing = false;

    public virtual void Stop()
    {
        is_playing = false;
        SetFrameIdx(0);
    }

    public void SetFrameIdx(int idx)
    {
        if (idx < 0 || idx >= frames.Count) return;
        cur_frame_idx = idx;
        Show(frames[idx]);
    }

    public bool IsPlaying() => is_playing;
}

/// <summary>An animation that a template names.</summary>
public sealed record FrameList(string name, IReadOnlyList<Sprite> sprites, float fps);
