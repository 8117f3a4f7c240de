namespace Vostle;

/// <summary>A leader walks.</summary>
public sealed class MoveState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine)
{
    private int? og_desired_direction;

    public override bool Enter(StateModel? source)
    {
        if (character_view.desired_direction == 0) return false;
        if (WaitForRevival()) return true;
        if (AttackNext()) return false;
        Walk();
        return true;
    }

    public override void Step(float dt)
    {
        if (WaitForRevival() || AttackNext()) return;
        if (og_desired_direction != character_view.desired_direction || !character_view.IsMoving()) Walk();
    }

    private void Walk()
    {
        character_view.MoveToward(new(character_view.desired_direction, 0));
        og_desired_direction = character_view.desired_direction;
    }

    /// <summary>While an enemy on the map is about to stand up again, the leader stands still: it would walk past him.</summary>
    private bool WaitForRevival()
    {
        foreach (var party in character_view.world.GetParties())
        {
            if (!party.HasPending()) continue;
            character_view.StopMoving(false);
            return true;
        }
        return false;
    }
}
