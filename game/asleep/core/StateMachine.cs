using Engine;

namespace Vostle;

/// <summary>Keeps its current state as a child object, named after the state's type.</summary>
public sealed class StateMachine : Component
{
    private SceneObject? current_state_go;

    /// <summary>The names of the new and the old state.</summary>
    public event Action<string, string>? OnChangeState;

    public void SetState<T>() where T : State, new()
    {
        string old = GetCurrentStateName();
        DestroyNow(current_state_go);
        current_state_go = Templates.Place(new SceneObject(typeof(T).Name) { new T() }, Owner);
        OnChangeState.Raise(typeof(T).Name, old);
    }

    public State? GetState() => current_state_go.OrNone()?.Get<State>();

    public string GetCurrentStateName() => current_state_go.OrNone()?.Name ?? "";
}
