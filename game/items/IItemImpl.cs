namespace Vostle;

/// <summary>What an item does once it is used.</summary>
public interface IItemImpl
{
    /// <summary>Calls back whether it took effect: only then is the item used up.</summary>
    void Activate(Action<bool> on_complete);

    bool IsDone();

    void Step(float dt);

    float GetTimeRemaining();

    /// <summary>From 1 to 0.</summary>
    float GetRelativeTimeRemaining();

    /// <summary>What fills the placeholders of its description.</summary>
    Dictionary<string, object> GetDescriptionParams();
}
