/*
 * Squashes the monster's picture to no height while it is invulnerable, then hands over to
 * NullState as soon as the tween no longer plays.
 */
using Engine;

namespace Vostle;

/// <summary>The body vanishes.</summary>
public sealed class DespawnState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine)
{
    /// <summary>
    /// Enter reads this once, so a change has to come before it.
    /// </summary>
    public float delay = 0.5f;
    public Tween despawn_tween;

    public override bool Enter(StateModel? source)
    {
        character_view.StopMoving(false);
        character_view.SetInvulnerable(true);
        character_view.StopIdle(false);
        despawn_tween = character_view.character_renderer.Owner.ScaleYTo(0, delay).Ease(EaseKind.InBack).Real();
        return true;
    }

    public override void Step(float dt)
    {
        if (!despawn_tween.IsPlaying) state_machine.SetState(new NullState(character_view, state_machine));
    }

    /// <summary>
    /// Takes back the invulnerability that Enter has set.
    /// </summary>
    public override void Leave(StateModel dest) => character_view.SetInvulnerable(false);
}
