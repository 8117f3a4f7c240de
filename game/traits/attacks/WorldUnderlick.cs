/*
 * Plays the lick, then the end frames, then fades and destroys itself, while a separate timer
 * delivers the blow.
 */
using Engine;

namespace Vostle;

/// <summary>A tongue that licks one monster from below.</summary>
public sealed class WorldUnderlick : Component
{
    private const float frames_to_lick = 3, faded = 0.25f, fade_time = 0.25f;

    /// <summary>The pictures after the lick.</summary>
    public IReadOnlyList<Sprite> end_frames;

    public void Init(WorldCharacter target_character, Action<WorldCharacter> on_impact)
    {
        var tongue = Get<AnimatedSprite>()!;
        tongue.Play(() =>
        {
            tongue.frames = end_frames;
            tongue.Play(() => Get<SpriteRenderer>()!.Fade(faded, fade_time).OnComplete(() => Destroy(Owner)));
        });
        // Three frames at the template's 14 fps make about 0.21 seconds. The target is not checked
        // here, so the callback must do it.
        Tweens.Later(frames_to_lick / tongue.fps, () => on_impact(target_character)).Real();
    }
}
