namespace Vostle;

/// <summary>Hops to the front of the party before it leads.</summary>
public sealed class BecomeLeader(WorldCharacter character_view, StateMachineModel state_machine, int tile_idx, bool og_is_idle)
    : CharacterState(character_view, state_machine)
{
    public readonly int tile_idx = tile_idx;
    public readonly bool og_is_idle = og_is_idle;
}
