/*
 * Joins two item behaviours into one, so that pairs can be used and stepped like a single item.
 * Activate runs the second from the callback of the first, and the rest of the methods combine the
 * answers of both.
 */
namespace Vostle;

/// <summary>Two effects in one bottle. Without the first there is no second.</summary>
public sealed class MultiPotionImpl(IItemImpl a, IItemImpl b) : IItemImpl
{
    public readonly IItemImpl a = a;
    public readonly IItemImpl b = b;

    /// <summary>
    /// Whatever the second effect reports, the caller hears true once it has answered, since the
    /// first has already worked.
    /// </summary>
    public void Activate(Action<bool> on_complete) => a.Activate(success =>
    {
        if (success) b.Activate(_ => on_complete(true));
    });

    /// <summary>
    /// An instant effect is done from the start, so a pair with one timed effect ends with that
    /// one.
    /// </summary>
    public bool IsDone() => a.IsDone() && b.IsDone();

    public void Step(float dt)
    {
        // Both are stepped until the pair is done, so an effect that ended earlier must bear
        // further steps.
        a.Step(dt);
        b.Step(dt);
    }

    public float GetTimeRemaining() => Math.Max(a.GetTimeRemaining(), b.GetTimeRemaining());

    public float GetRelativeTimeRemaining() => Math.Max(a.GetRelativeTimeRemaining(), b.GetRelativeTimeRemaining());

    public Dictionary<string, object> GetDescriptionParams()
    {
        // The prefixes keep equal names apart: two effects that both have an amount give a_amount
        // and b_amount.
        var texts = a.GetDescriptionParams().ToDictionary(text => "a_" + text.Key, text => text.Value);
        foreach (var (key, value) in b.GetDescriptionParams()) texts["b_" + key] = value;
        return texts;
    }
}
