/*
 * Plays the idle bounce and keeps it in step with the party. PlayIdle builds an endless tween that
 * is held still; SyncIdle then seeks the right moment on each call, blends the pose in, and at
 * last lets the tween play by itself. StopIdle kills it and resets both times to -1, which the
 * other methods read as not idling.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The bounce of a body that stands. A party's members bounce one after the other, like a wave.</summary>
public partial class WorldCharacter
{
    /// <summary>In seconds.</summary>
    private const float fade_in_time = 0.5f;
    /// <summary>The part of a bounce by which the next in the party is later.</summary>
    private const float wave_delay = 0.304f;

    public Tween idle_tween;
    /// <summary>In seconds of game time; negative while it doesn't idle.</summary>
    public double idle_start_time = -1;
    public double next_bounce_pulse_time = -1;

    public void PlayIdle()
    {
        idle_start_time = Clock.Now;
        // An older bounce would otherwise go on pulling at the same scale.
        idle_tween.Kill();
        var display = character_renderer.Owner;
        const EaseKind soft = EaseKind.InOutSine;
        float s = idle_duration;
        idle_tween = Tweens.Sequence()
            .Append(display.ScaleYTo(1.15f, 0.43f * s).Ease(soft)).Insert(0, display.ScaleXTo(0.9f, 0.347f * s).Ease(soft))
            .Insert(0.43f * s, display.ScaleYTo(0.9f, 0.565f * s).Ease(soft)).Insert((0.43f + 0.086f) * s, display.ScaleXTo(1.1f, 0.478f * s).Ease(soft))
            .Loops(Tweens.Endless, LoopMode.BackAndForth).Held().Bind(this);
    }

    private void SyncIdle()
    {
        var display = character_renderer.Owner;
        if (!idle_tween.IsAlive || idle_tween.IsPlaying || idle_start_time < 0 || party == null || Tweens.IsAnimating(display)) return;
        // Asked for once per idle; StopIdle resets it, so the next idle asks the party anew.
        if (next_bounce_pulse_time < 0) next_bounce_pulse_time = party.GetNextBouncePulseTime();
        double now = Clock.Now;
        // A member at index 2 is 0.608 of a duration behind the first. The added durations keep
        // this delay, or a pulse that is still to come, from pushing the time below zero.
        idle_tween.Seek(now - next_bounce_pulse_time + 6 * idle_duration - wave_delay * idle_duration * party.GetIndex(this));
        float idled = (float)(now - idle_start_time);
        if (idled > fade_in_time)
        {
            idle_tween.Play();
            return;
        }
        // The full pose must be read before the rewind, which changes the scale. After 0.25
        // seconds the blend is at one half, so a height of 1.15 shows as 1.075.
        var full = display.Scale;
        idle_tween.Seek(0);
        display.Scale = Vector2.Lerp(Vector2.One, full, Ease.Value(EaseKind.InOutSine, idled / fade_in_time));
    }

    public void StopIdle(bool is_pretty)
    {
        var display = character_renderer.Owner;
        // Looks at the tween before it is killed, since afterwards the scale would be left as it
        // is.
        if (idle_tween.IsAlive && display.Scale != Vector2.One)
        {
            if (is_pretty) display.ScaleTo(1, 0.125f);
            else display.Scale = Vector2.One;
        }
        idle_tween.Kill();
        idle_start_time = next_bounce_pulse_time = -1;
    }

    /// <summary>
    /// The start time covers the fade-in, during which the tween is still held.
    /// </summary>
    public bool IsIdling() => idle_start_time > 0 || idle_tween.IsPlaying;
}
