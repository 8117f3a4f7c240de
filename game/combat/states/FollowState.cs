namespace Vostle;

/// <summary>The state of a monster that keeps its place in the train behind the leader.</summary>
public sealed class FollowState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine)
{
    /// <summary>The number of tiles between a monster and its place from which on it doesn't walk there but is put there.</summary>
    private const int lost_distance = 5;

    public int? last_target_tile_idx;

    public override bool Enter(StateModel? source)
    {
        character_view.StopMoving(false);
        return true;
    }

    public override void Leave(StateModel dest) => character_view.StopIdle(true);

    public override void Step(float dt)
    {
        if (character_view.party is not { } party || !party.HasGridTrain() || party.GetLeader() is not { } leader) return;
        var world = character_view.world;
        int tile = world.GetNearestTileIdx(character_view.Owner.Position), idx = party.GetIndex(character_view);
        int target = idx < 0 ? tile : party.GetTileIdxOfCarIdx(idx);
        last_target_tile_idx ??= target;
        if (target != last_target_tile_idx || tile != target && !character_view.IsMoving())
        {
            if (character_view.IsIdling()) character_view.StopIdle(true);
            if (Math.Abs(tile - target) < lost_distance)
            {
                character_view.SetDesiredDirection(leader.desired_direction);
                character_view.MoveTo(target);
            }
            else character_view.Owner.X = world.GetTileCenter(target).X;
            last_target_tile_idx = target;
        }
        if (tile == target && !character_view.IsMoving() && !character_view.IsIdling() && leader.IsIdling()) character_view.PlayIdle();
    }
}
