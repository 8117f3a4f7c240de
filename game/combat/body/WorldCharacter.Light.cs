using Engine;

namespace Vostle;

/// <summary>A warm light falls on an enemy whose own kind fights for the player: face to face, the two would be one heap.</summary>
public partial class WorldCharacter
{
    /// <summary>Seconds in which the light comes and goes.</summary>
    private const float light_time = 0.3f;

    private static readonly Rgba evening = new(1, 0.8f, 0.4f, 0.62f);

    /// <summary>How strong the light is, from 0 to 1.</summary>
    private float light_share;

    /// <summary>The light, which lies on the body's picture.</summary>
    public SpriteRenderer light;

    private void StepLight(float dt)
    {
        if (allegiance != CharacterAllegiance.MONSTER) return;
        if (!has_died)
        {
            light_share = Math.Clamp(light_share + (FightsItsKind() ? dt : -dt) / light_time, 0, 1);
            // The light has one posture only, so the whole body sinks by an art pixel where others breathe out.
            character_renderer.Owner.Y = light_share > 0 && IsBreathingOut() ? -0.01f : 0;
        }
        // A blow lights the whole body up, and is seen best alone.
        light.Sprite = light_share > 0 && flash_ttl <= 0 ? flash : null;
        light.Order = character_renderer.Order;
        light.Color = evening.Fade(light_share * character_renderer.Color.A);
    }

    private bool FightsItsKind()
    {
        if (state_machine.current_state is not AttackState { target_party: var enemies }) return false;
        foreach (var enemy in enemies.instance_members)
            if (enemy.def_id == instance.def_id) return true;
        return false;
    }
}
