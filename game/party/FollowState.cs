namespace Vostle;

/// <summary>Keeps its place in the train behind the leader.</summary>
public sealed class FollowState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine)
{
    public int? last_target_tile_idx;
}
