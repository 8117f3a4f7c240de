namespace Vostle;

public abstract class CharacterState(WorldCharacter character_view, StateMachineModel state_machine) : StateModel
{
    public readonly WorldCharacter character_view = character_view;
    public readonly StateMachineModel state_machine = state_machine;
}
