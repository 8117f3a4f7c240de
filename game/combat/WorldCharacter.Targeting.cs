namespace Vostle;

public partial class WorldCharacter
{
    public WorldCharacter? GetEnemyInNextTile() => null;

    public List<WorldCharacter> GetTarget(WorldParty? enemy_party) => [];

    /// <summary>Targets that an effect or a trait wants instead of the usual one.</summary>
    public List<WorldCharacter> GetTargetOverrides(WorldParty? enemy_party) => [];

    /// <summary>Whether the leader of the other party stands in the next tile.</summary>
    public bool IsInRange(WorldParty? other_party) => false;

    /// <summary>Chooses its targets anew, when it fights.</summary>
    public void Retarget() => (state_machine.current_state as AttackState)?.Retarget();
}
