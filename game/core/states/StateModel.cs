namespace Vostle;

/// <summary>One behaviour of a <see cref="StateMachineModel"/>.</summary>
public abstract class StateModel
{
    /// <summary>Begins the state while <paramref name="source"/> is still current; false refuses the change.</summary>
    public virtual bool Enter(StateModel? source) => true;

    /// <summary>Ends the state after <paramref name="dest"/> has entered.</summary>
    public virtual void Leave(StateModel dest) { }

    public virtual void Step(float dt) { }
}
