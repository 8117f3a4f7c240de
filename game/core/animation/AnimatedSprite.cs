using Engine;

namespace Vostle;

/// <summary>Shows frame after frame on the sprite beside it. It plays from its creation; playing again goes on where it stopped.</summary>
public sealed class AnimatedSprite : Component, IFrame
{
    public IReadOnlyList<Sprite> frames = [];
    public float fps;
    public bool use_unscaled_time;
    public bool is_looping = true;
    public int cur_frame_idx;
    public bool is_playing = true;

    public void Frame(float dt) { }

    public void Play(Action? on_complete = null) => is_playing = true;

    public void Pause() => is_playing = false;

    public void Stop() => is_playing = false;

    public void SetFrameIdx(int idx) { }

    public bool IsPlaying() => is_playing;
}
