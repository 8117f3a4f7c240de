/*
 * Steps a sprite through its frames, either round and round or once to the end.
 */
using Engine;

namespace Vostle;

/// <summary>Animates the sprite beside it.</summary>
public sealed class AnimatedSprite : FrameAnimation
{
    protected override void Started()
    {
        if (frames.Count > 0) Show(frames[0]);
    }

    protected override void Advance(float dt)
    {
        int due = GetDue(dt), last = frames.Count - 1;
        if (due == 0) return;
        // Without looping, a big step is cut to the last frame and completion waits for the next
        // due one: of 4 frames, 2 + 3 shows 3.
        if (!is_looping && cur_frame_idx >= last) CompletePlay();
        else ShowDue(due, is_looping ? (cur_frame_idx + due) % frames.Count : Math.Min(cur_frame_idx + due, last));
    }

    protected override void Show(Sprite frame) => Get<SpriteRenderer>()!.Sprite = frame;
}
