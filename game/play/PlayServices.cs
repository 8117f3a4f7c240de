using Engine;

namespace Vostle;

/// <summary>
/// What the play scene has once and everybody looks for. Each folder makes its own known in its <see cref="ContentAttribute"/> class;
/// others take them by declaring a public field of their type.
/// </summary>
public static class PlayServices
{
    private static readonly Dictionary<string, Service> hosts = [];
    private static readonly HashSet<Type> shared = [];

    /// <summary>A host without a look of its own. It stands on the root of the scene. The order matters only when others lean on it while they wake.</summary>
    public static void Add<T>(PlayOrder order = PlayOrder.INTERFACE) where T : Component, new() => Add(order, static () => new T());

    public static void Add<T>(PlayOrder order, Func<T> make) where T : Component => hosts.Add(typeof(T).Name, new(order, typeof(T).Name, make));

    /// <summary>It comes with a template, or with the world.</summary>
    public static void Share<T>() where T : Component => shared.Add(typeof(T));

    internal static bool IsShared(Component component) => shared.Contains(component.GetType());

    internal static SceneObject Make()
    {
        var play = new SceneObject("play_root", "scene_root");
        var all = new List<Service>(hosts.Values);
        all.Sort(static (a, b) => a.order != b.order ? a.order.CompareTo(b.order) : string.CompareOrdinal(a.name, b.name));
        foreach (var host in all) play.Add(host.make());
        return play;
    }

    private sealed record Service(PlayOrder order, string name, Func<Component> make);
}
