/*
 * Steps an image through its frames and can rest between loops. The base class calls Advance while
 * it plays, GetDue tells how many frames are due, and a run that doesn't loop ends in
 * CompletePlay.
 */
using Engine;

namespace Vostle;

/// <summary>Animates the image beside it, which takes the size of the first frame.</summary>
public sealed class AnimatedImage : FrameAnimation
{
    private float waited;
    private bool is_waiting;

    /// <summary>Seconds of rest between two loops, on the first frame.</summary>
    public float loop_delay;

    protected override void TurnedOn()
    {
        if (frames.Count == 0) return;
        Show(frames[0]);
        Get<Image>()!.SetNativeSize();
    }

    protected override void Advance(float dt)
    {
        if (is_waiting)
        {
            waited += dt;
            if (waited > loop_delay) ForgetTime();
            return;
        }
        int due = GetDue(dt), next = cur_frame_idx + due, last = frames.Count - 1;
        if (due == 0) return;
        if (is_looping)
        {
            // The rest begins as the last frame is left: with 4 frames, one due frame from 3 gives
            // 4 % 4 = 0, so the first is shown meanwhile.
            is_waiting = loop_delay > 0 && cur_frame_idx >= last;
            ShowDue(due, next % frames.Count);
        }
        else if (cur_frame_idx >= last || due >= 2 && next >= last) CompletePlay();
        else ShowDue(due, next);
    }

    /// <summary>
    /// CompletePlay and the return to the pool come here too, so no rest carries over into the next
    /// run.
    /// </summary>
    protected override void ForgetTime()
    {
        (waited, is_waiting) = (0, false);
        base.ForgetTime();
    }

    public override void Stop()
    {
        is_waiting = false;
        base.Stop();
    }

    protected override void Show(Sprite frame) => Get<Image>()!.Sprite = frame;
}
