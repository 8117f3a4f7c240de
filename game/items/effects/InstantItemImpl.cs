namespace Vostle;

/// <summary>An item that acts at the moment of its use and is done then.</summary>
public abstract class InstantItemImpl : IItemImpl
{
    public abstract void Activate(Action<bool> on_complete);

    public virtual Dictionary<string, object> GetDescriptionParams() => [];

    public bool IsDone() => true;

    public void Step(float dt) { }

    public float GetTimeRemaining() => 0;

    public float GetRelativeTimeRemaining() => 0;
}
