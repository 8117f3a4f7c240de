/*
 * Runs the fight of one monster against a target party. Each Step first renews the targets if one
 * is gone, then ends the state if none is left and the party is dead, then sees to the monster's
 * place, and only then counts down to the swing. The countdown is kept in the monster's
 * attack_timer, not here, and starts over whenever the monster has to be repositioned. Leaders
 * derive their place from the enemies' train, the others from their own party's.
 */
using Engine;

namespace Vostle;

/// <summary>Fights a party: takes its place in the line, waits for its turn, swings.</summary>
public sealed class AttackState(WorldCharacter character_view, StateMachineModel state_machine, WorldParty target_party)
    : CharacterState(character_view, state_machine)
{
    /// <summary>Seconds until a stunned monster looks again whether it can swing.</summary>
    private const float recheck_time = 0.5f;

    public readonly WorldParty target_party = target_party;
    public List<WorldCharacter> target_characters = [];

    private AttackTimer Timer => character_view.attack_timer;

    public override bool Enter(StateModel? source)
    {
        character_view.StopMoving(false);
        // A timer without a tile differs from any tile, so it is set here too; on the same tile
        // the rest of the old wait goes on.
        if (GetTileIdx() != Timer.tile_idx) ResetAttackTTL();
        character_view.Enter();
        return true;
    }

    private int GetTileIdx() => character_view.world.GetNearestTileIdx(character_view.Owner.Position);

    public void ResetAttackTTL()
    {
        float speed = character_view.GetAttackSpeed();
        // A speed of 2 gives a wait of 0.5 seconds, a negative speed none. Zero can't be divided
        // by, so it gives recheck_time, after which Step reads the speed again instead of
        // swinging.
        float ttl = speed < 0 ? 0 : speed > 0 ? 1 / speed : recheck_time;
        character_view.attack_timer = new(ttl, speed, GetTileIdx());
    }

    public void SelectTarget() => target_characters = character_view.GetTarget(target_party);

    public void Retarget() => SelectTarget();

    public WorldCharacter? GetOppositionLeader()
    {
        foreach (var target in target_characters)
            if (target.Exists()) return target;
        return null;
    }

    /// <summary>Where it has to stand: the leader right in front of the enemies, the others in their places behind.</summary>
    public int GetTargetTileIdx(bool is_leader)
    {
        // The monster's own tile is the answer whenever no better place is known, so that
        // IsInPosition accepts it and the monster stays.
        int tile = GetTileIdx();
        if (!is_leader)
        {
            int idx = character_view.party?.GetIndex(character_view) ?? -1;
            return idx < 0 || !character_view.party!.HasGridTrain() ? tile : character_view.party.GetTileIdxOfCarIdx(idx);
        }
        if (GetOppositionLeader()?.party is not { } enemies || enemies.GetLeader() is not { } leader || leader == character_view) return tile;
        // With the first enemy on tile 12, an attacker facing direction 1 stands on 11, one facing
        // -1 on 13.
        return enemies.HasPending() || !enemies.HasGridTrain() ? tile : enemies.GetTileIdxOfCarIdx(0) - character_view.actual_direction;
    }

    public void Reposition(bool is_leader)
    {
        if (character_view.party?.HasPending() == true) return;
        int target = GetTargetTileIdx(is_leader);
        if (is_leader || target != GetTileIdx()) character_view.MoveTo(target);
    }

    public override void Step(float dt)
    {
        if (character_view.party is not { } party) return;
        bool is_leader = party.GetLeader() == character_view;
        if (NeedsTarget()) SelectTarget();
        if (target_characters.Count == 0 && target_party.GetIsDead())
        {
            End(is_leader);
            return;
        }
        if (!IsInPosition(party, is_leader))
        {
            Reposition(is_leader);
            ResetAttackTTL();
            return;
        }
        // The party still lives but offers no target now; the next Step asks again.
        if (target_characters.Count == 0) return;
        if (Timer.ttl > Clock.Due)
        {
            // The wait stands still while the monster walks.
            if (character_view.IsMoving()) return;
            // True just in the step in which the wait crosses the flight time, so one bolt is
            // thrown per swing and arrives about when it falls. Were the flight 0.3 seconds, a
            // step of 0.02 from 0.31 to 0.29 would throw. A wait that starts at or below the
            // flight time throws none.
            bool is_about_to_strike = Timer.ttl > Bolt.flight_time && Timer.ttl - dt <= Bolt.flight_time;
            character_view.attack_timer = Timer with { ttl = Timer.ttl - dt };
            if (is_about_to_strike && CanReach(target_characters[0])) character_view.Throw(target_characters[0]);
            return;
        }
        if (Timer.speed == 0) ResetAttackTTL();
        else if (CanReach(target_characters[0])) Swing();
    }

    /// <summary>
    /// Range is asked only for targets of another party.
    /// </summary>
    private bool CanReach(WorldCharacter target) => target.party == character_view.party || character_view.IsInRange(target.party);

    private bool NeedsTarget()
    {
        if (target_characters.Count == 0) return true;
        foreach (var target in target_characters)
            if (!target.Exists() || !target.IsAlive()) return true;
        return false;
    }

    private void End(bool is_leader)
    {
        StateModel next = !is_leader ? new FollowState(character_view, state_machine)
            : character_view.allegiance == CharacterAllegiance.PLAYER ? new MoveState(character_view, state_machine)
            : new IdleState(character_view, state_machine);
        state_machine.SetState(next);
    }

    /// <summary>An enemy leader waits where it is for whoever comes to fight it.</summary>
    private bool IsInPosition(WorldParty party, bool is_leader)
    {
        int tile = GetTileIdx(), wanted = GetTargetTileIdx(is_leader);
        // A walking monster counts as in position, or Step would send it off anew and reset its
        // timer during the whole walk.
        if (tile == wanted || character_view.IsMoving()) return true;
        if (!is_leader || character_view.allegiance == CharacterAllegiance.PLAYER) return false;
        // Facing direction 1 with 11 wanted, a leader on tile 9 or 11 stays, while one on 12 has
        // come too far and must go back.
        return party.GetDirection() == 1 ? tile - wanted < 1 : wanted - tile < 1;
    }

    private void Swing()
    {
        character_view.Lunge();
        // The loop runs over a snapshot, so a blow that changes the targets can't disturb it.
        // Existence is asked right before each blow, since an earlier one may have removed a later
        // target.
        using var targets = Snapshot.Of(target_characters);
        foreach (var target in targets)
            if (target.Exists()) character_view.Attack(target);
        ResetAttackTTL();
        SelectTarget();
    }
}

/// <summary>
/// Seconds until the next swing, the attack speed they come from, and the tile on which they began. It outlives the state: a party
/// that fights on at the same place doesn't wait anew.
/// </summary>
public readonly record struct AttackTimer(float ttl, float speed, int? tile_idx);
