/*
 * Gives a monster's states their shared references to the monster and its state machine, and a
 * check for an enemy ahead that starts the whole party's attack.
 */
namespace Vostle;

public abstract class CharacterState(WorldCharacter character_view, StateMachineModel state_machine) : StateModel
{
    public readonly WorldCharacter character_view = character_view;
    public readonly StateMachineModel state_machine = state_machine;

    /// <summary>The party attacks whoever stands in the next tile.</summary>
    protected bool AttackNext()
    {
        if (character_view.GetEnemyInNextTile() is not { } enemy) return false;
        character_view.party?.Attack(enemy);
        return true;
    }
}
