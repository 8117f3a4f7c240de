/*
 * Grows the body from flat to full height while it is invulnerable, then hands over to another
 * state. Enter starts the tween, Step polls it until it stops playing, and Leave lifts the
 * invulnerability that Enter set.
 */
using Engine;

namespace Vostle;

/// <summary>The body appears.</summary>
public sealed class SpawnState(WorldCharacter character_view, StateMachineModel state_machine, Template? resurrection_fx_fab)
    : CharacterState(character_view, state_machine)
{
    public readonly Template? resurrection_fx_fab = resurrection_fx_fab;
    public float delay = 0.5f;
    public Tween spawn_tween;
    /// <summary>What the party wants of the monster once it stands.</summary>
    public StateModel? next_state;

    public override bool Enter(StateModel? source)
    {
        if (resurrection_fx_fab != null && character_view.res_tracker?.IsPendingResurrection(character_view.instance.id) == true)
            Pool.Take(resurrection_fx_fab, character_view.ground).Position = new(0, 1.28f);
        character_view.SetInvulnerable(true);
        var display = character_view.character_renderer.Owner;
        // The target height is read before From(0) flattens the body, so it grows back to the
        // scale it had on entry.
        spawn_tween = display.ScaleYTo(display.ScaleY, delay).From(0).Ease(EaseKind.OutBack).Real();
        return true;
    }

    public override void Step(float dt)
    {
        // With no next_state set, the monster idles.
        if (!spawn_tween.IsPlaying) state_machine.SetState(next_state ?? new IdleState(character_view, state_machine));
    }

    public override void Leave(StateModel dest) => character_view.SetInvulnerable(false);
}
