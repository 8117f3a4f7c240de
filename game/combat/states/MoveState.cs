namespace Vostle;

/// <summary>A leader walks.</summary>
public sealed class MoveState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine);
