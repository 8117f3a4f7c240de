namespace Vostle;

/// <summary>All that it does is done when it is used.</summary>
public abstract class InstantItemImpl : IItemImpl
{
    public abstract void Activate(Action<bool> on_complete);

    public virtual Dictionary<string, object> GetDescriptionParams() => [];

    public bool IsDone() => true;

    public void Step(float dt) { }

    public float GetTimeRemaining() => 0;

    public float GetRelativeTimeRemaining() => 0;
}
