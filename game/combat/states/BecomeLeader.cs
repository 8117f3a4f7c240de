/*
 * Moves a new leader to its place and holds back its next state until it has arrived. For the
 * MONSTER allegiance the place comes from the party's own train, for others from tile_idx.
 * Afterwards Step resumes the fight, idles or moves on.
 */
namespace Vostle;

/// <summary>Hops to the front of the party before it leads.</summary>
public sealed class BecomeLeader(WorldCharacter character_view, StateMachineModel state_machine, int tile_idx, bool og_is_idle)
    : CharacterState(character_view, state_machine)
{
    public readonly int tile_idx = tile_idx;
    public readonly bool og_is_idle = og_is_idle;

    public override bool Enter(StateModel? source)
    {
        if (character_view.allegiance != CharacterAllegiance.MONSTER)
        {
            character_view.MoveTo(tile_idx);
            return true;
        }
        if (character_view.party is not { } party) return true;
        // The train must be synced with this monster as leader first, because the tile of car 0 is
        // read from it below.
        party.SyncGridTrain(true, character_view);
        if (!party.HasGridTrain()) return true;
        character_view.StopMoving(true);
        character_view.MoveTo(party.GetTileIdxOfCarIdx(0));
        return true;
    }

    public override void Step(float dt)
    {
        if (character_view.IsMoving()) return;
        // A party that still has a target with a leader goes on attacking; og_is_idle matters only
        // to the other allegiances.
        if (character_view.allegiance == CharacterAllegiance.MONSTER && character_view.party?.target_party?.GetLeader() is { } target)
            character_view.party.Attack(target);
        else if (character_view.allegiance == CharacterAllegiance.MONSTER || og_is_idle)
            state_machine.SetState(new IdleState(character_view, state_machine));
        else state_machine.SetState(new MoveState(character_view, state_machine));
    }
}
