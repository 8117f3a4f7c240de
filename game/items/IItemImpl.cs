namespace Vostle;

/// <summary>What an item does once it is used.</summary>
public interface IItemImpl
{
    /// <summary>Begins the effect, and calls back whether there is one: only then is the item used up.</summary>
    void Activate(Action<bool> on_complete);

    bool IsDone();

    void Step(float dt);

    float GetTimeRemaining();

    /// <summary>The time remaining as a share of the whole duration: from 1 to 0.</summary>
    float GetRelativeTimeRemaining();

    /// <summary>The values for the placeholders of the item's description.</summary>
    Dictionary<string, object> GetDescriptionParams();
}
