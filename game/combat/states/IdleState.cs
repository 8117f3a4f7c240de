namespace Vostle;

public sealed class IdleState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine);
