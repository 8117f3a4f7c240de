using Engine;

namespace Vostle;

/// <summary>Shows frame after frame on the sprite beside it. It plays from its creation; playing again goes on where it stopped.</summary>
public sealed class AnimatedSprite : Component, IFrame
{
    private FrameClock clock;
    private Action? on_complete_play;

    public IReadOnlyList<Sprite> frames = [];
    public float fps = 12;
    public bool use_unscaled_time;
    public bool is_looping = true;
    public int cur_frame_idx;
    public bool is_playing = true;

    protected override void Started()
    {
        if (frames.Count > 0) Show(frames[0]);
    }

    public void Frame(float dt)
    {
        if (!is_playing || frames.Count == 0) return;
        int due = clock.Due(use_unscaled_time ? Clock.RealDt : dt, fps);
        if (due == 0) return;
        if (!is_looping && cur_frame_idx >= frames.Count - 1)
        {
            clock.time = 0;
            is_playing = false;
            on_complete_play.Raise();
            return;
        }
        cur_frame_idx = is_looping ? (cur_frame_idx + due) % frames.Count : Math.Min(cur_frame_idx + due, frames.Count - 1);
        Show(frames[cur_frame_idx]);
        clock.Spend(due, fps);
    }

    public void Play(Action? on_complete = null)
    {
        on_complete_play = on_complete;
        is_playing = true;
    }

    public void Pause() => is_playing = false;

    public void Stop()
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

    private void Show(Sprite frame) => Get<SpriteRenderer>()!.Sprite = frame;
}
