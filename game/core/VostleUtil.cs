using Engine;

namespace Vostle;

/// <summary>
/// Finds what exists once, for code without a scene. Components declare a field instead.
/// Each folder adds the getters of its own; what belongs to a scene is none while that isn't there.
/// </summary>
public static partial class VostleUtil
{
    private static readonly Dictionary<Type, Component> found = [];

    static VostleUtil() => Host.OnReset(found.Clear);

    private static T? Find<T>() where T : Component
    {
        if (found.TryGetValue(typeof(T), out var known) && known.Exists()) return (T)known;
        if (Objects.Find<T>() is not { } one) return null;
        found[typeof(T)] = one;
        return one;
    }
}
