/*
 * Subclasses call Vanish, and Step counts the time until the bearer reappears. Meanwhile its
 * chance to avoid is 1.
 */
using Engine;

namespace Vostle;

/// <summary>Can turn invisible. Nobody hits what nobody sees.</summary>
public abstract class Vanisher : TraitImpl
{
    /// <summary>In seconds.</summary>
    private const float fade_time = 0.25f;

    private double invis_time_accum, duration;

    protected bool is_invisible;

    /// <summary>
    /// Call it only while visible: the time already counted isn't reset here, so a second call
    /// would be cut short.
    /// </summary>
    protected void Vanish(float duration)
    {
        NoteProc();
        this.duration = duration;
        is_invisible = true;
        SetSpriteVisibility(false);
    }

    public override void Step(float dt)
    {
        if (!is_invisible || (invis_time_accum += dt) < duration) return;
        invis_time_accum = 0;
        is_invisible = false;
        SetSpriteVisibility(true);
    }

    public override void OnUnlearn()
    {
        // Step may not come again to fade the sprite in.
        if (is_invisible) SetSpriteVisibility(true);
    }

    private void SetSpriteVisibility(bool is_visible) => Body?.character_renderer.Fade(is_visible ? 1 : 0, fade_time);

    public override float GetAvoidChance(CharacterInstance interrogator) => is_invisible && interrogator == character ? 1 : 0;
}
