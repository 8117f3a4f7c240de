using Engine;

namespace Vostle;

/// <summary>Shows frame after frame on the image beside it.</summary>
public sealed class AnimatedImage : Component, IFrame
{
    private FrameClock clock;
    private float waited;
    private bool is_waiting;
    private Action? on_complete_play;

    public IReadOnlyList<Sprite> frames = [];
    public float fps = 12;
    public bool use_unscaled_time;
    public bool is_looping = true;
    /// <summary>Seconds of rest between two loops, on the first frame.</summary>
    public float loop_delay;
    public int cur_frame_idx;
    public bool is_playing = true;

    protected override void TurnedOn()
    {
        if (frames.Count == 0) return;
        Show(frames[0]);
        Get<Image>()!.SetNativeSize();
    }

    public void Frame(float dt)
    {
        if (!is_playing || frames.Count == 0) return;
        if (use_unscaled_time) dt = Clock.RealDt;
        if (is_waiting)
        {
            waited += dt;
            if (waited <= loop_delay) return;
            (clock.time, waited, is_waiting) = (0, 0, false);
            return;
        }
        int due = clock.Due(dt, fps), last = frames.Count - 1;
        if (due == 0) return;
        if (is_looping)
        {
            is_waiting = loop_delay > 0 && cur_frame_idx >= last;
            cur_frame_idx = (cur_frame_idx + due) % frames.Count;
        }
        else
        {
            if (cur_frame_idx >= last || due >= 2 && cur_frame_idx + due >= last)
            {
                CompletePlay();
                return;
            }
            cur_frame_idx += due;
        }
        Show(frames[cur_frame_idx]);
        clock.Spend(due, fps);
    }

    public void CompletePlay()
    {
        clock.time = 0;
        is_playing = false;
        on_complete_play.Raise();
    }

    public void Play(Action? on_complete = null)
    {
        on_complete_play = on_complete;
        is_playing = true;
    }

    public void Pause() => is_playing = false;

    public void Stop()
    {
        is_playing = is_waiting = false;
        SetFrameIdx(0);
    }

    public void SetFrameIdx(int idx)
    {
        if (idx < 0 || idx >= frames.Count) return;
        cur_frame_idx = idx;
        Show(frames[idx]);
    }

    public bool IsPlaying() => is_playing;

    private void Show(Sprite frame) => Get<Image>()!.Sprite = frame;
}
