using Engine;

namespace Vostle;

/// <summary>The body appears.</summary>
public sealed class SpawnState(WorldCharacter character_view, StateMachineModel state_machine, Template? resurrection_fx_fab)
    : CharacterState(character_view, state_machine)
{
    public readonly Template? resurrection_fx_fab = resurrection_fx_fab;
    public float delay = 0.5f;
    public Tween spawn_tween;
    /// <summary>What its party wants of it once it stands.</summary>
    public StateModel? next_state;
}
