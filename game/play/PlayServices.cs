using Engine;

namespace Vostle;

/// <summary>
/// What the play scene has once and everybody looks for. Each folder makes its own known in its <see cref="ContentAttribute"/> class;
/// others take them by declaring a public field of their type.
/// </summary>
public static class PlayServices
{
    private static readonly SortedDictionary<(PlayOrder order, string name), Func<Component>> hosts = new(Comparer<(PlayOrder order, string name)>.Create(static (a, b) =>
        a.order != b.order ? a.order.CompareTo(b.order) : string.CompareOrdinal(a.name, b.name)));
    private static readonly HashSet<Type> shared = [];

    /// <summary>A host without a look of its own. It stands on the root of the scene.</summary>
    public static void Add<T>(PlayOrder order) where T : Component, new() => Add(order, static () => new T());

    public static void Add<T>(PlayOrder order, Func<T> make) where T : Component => hosts.Add((order, typeof(T).Name), make);

    /// <summary>It comes with a template, or with the world.</summary>
    public static void Share<T>() where T : Component => shared.Add(typeof(T));

    internal static bool IsShared(Component component) => shared.Contains(component.GetType());

    internal static SceneObject Make()
    {
        var play = new SceneObject("play_root", "scene_root");
        foreach (var make in hosts.Values) play.Add(make());
        return play;
    }
}
