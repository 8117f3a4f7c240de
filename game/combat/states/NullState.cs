namespace Vostle;

/// <summary>Does nothing: the body is about to go.</summary>
public sealed class NullState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine);
