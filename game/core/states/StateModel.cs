namespace Vostle;

/// <summary>One behaviour of a <see cref="StateMachineModel"/>.</summary>
public abstract class StateModel
{
    /// <summary>Asked before the change, while <paramref name="source"/> is still current; false refuses it.</summary>
    public virtual bool Enter(StateModel? source) => true;

    /// <summary>Comes after <paramref name="dest"/> has entered.</summary>
    public virtual void Leave(StateModel dest) { }

    public virtual void Step(float dt) { }
}
