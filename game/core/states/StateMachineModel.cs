namespace Vostle;

/// <summary>Keeps one current state and steps it.</summary>
public sealed class StateMachineModel
{
    public StateModel? current_state;
    public Action<StateModel> on_transition = static _ => { };

    /// <summary>
    /// The new state enters before the old one leaves; a refusal leaves everything as it was.
    /// </summary>
    public void SetState(StateModel state)
    {
        if (!state.Enter(current_state)) return;
        current_state?.Leave(state);
        current_state = state;
        // Listeners already find the new state in current_state.
        on_transition(state);
    }

    public void Step(float dt) => current_state?.Step(dt);
}
