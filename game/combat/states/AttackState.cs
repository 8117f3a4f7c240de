namespace Vostle;

public sealed class AttackState(WorldCharacter character_view, StateMachineModel state_machine, WorldParty target_party) : StateModel
{
    public readonly WorldCharacter character_view = character_view;
    public readonly StateMachineModel state_machine = state_machine;
    public readonly WorldParty target_party = target_party;
    public List<WorldCharacter> target_characters = [];

    public void ResetAttackTTL() { }

    public void SelectTarget() { }

    public void Retarget() => SelectTarget();

    public WorldCharacter? GetOppositionLeader() => null;

    public int GetTargetTileIdx(bool is_leader) => 0;

    public void Reposition(bool is_leader) { }
}
