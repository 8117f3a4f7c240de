using Engine;

namespace Vostle;

/// <summary>The body vanishes.</summary>
public sealed class DespawnState(WorldCharacter character_view, StateMachineModel state_machine) : CharacterState(character_view, state_machine)
{
    public float delay = 0.5f;
    public Tween despawn_tween;
}
