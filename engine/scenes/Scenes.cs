namespace Engine;

/// <summary>The loading of a scene: 0 to 1, then over.</summary>
public sealed class SceneLoad : IPending
{
    public float Progress { get; internal set; }

    public bool IsOver { get; internal set; }
}

/// <summary>Scenes are factories. Changes happen at the beginning of a later frame, so that the caller finishes first.</summary>
public static class Scenes
{
    private static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> factories = [];
    private static readonly List<Scene> loaded = [];
    private static readonly List<Action> asked = [];

    public static IReadOnlyList<Scene> Loaded => loaded;

    internal static Scene? Newest => loaded.Count > 0 ? loaded[^1] : null;

    /// <summary>The factory gives the scene's roots; whatever it hangs under standing objects wakes together with them.</summary>
    public static void Register(string name, Func<IEnumerable<SceneObject>> factory) => factories[name] = factory;

    /// <summary>Adds a scene to those that are there.</summary>
    public static SceneLoad Load(string name, Action? done = null) => Ask(name, done, alone: false);

    /// <summary>Replaces all scenes. The time scale becomes 1: a pause whose owner is gone would freeze the next one.</summary>
    public static SceneLoad LoadAlone(string name, Action? done = null) => Ask(name, done, alone: true);

    public static void Unload(string name) => asked.Add(() => Remove(loaded.Find(scene => scene.Name == name)));

    internal static void Reset()
    {
        loaded.Clear();
        asked.Clear();
    }

    private static SceneLoad Ask(string name, Action? done, bool alone)
    {
        if (!factories.TryGetValue(name, out var factory)) throw new KeyNotFoundException($"there is no scene \"{name}\"");
        var load = new SceneLoad();
        asked.Add(() =>
        {
            if (alone)
            {
                for (int i = loaded.Count - 1; i >= 0; i--) Remove(loaded[i]);
                Clock.Scale = 1;
            }
            var scene = new Scene(name);
            loaded.Add(scene);
            Life.Together(() =>
            {
                foreach (var root in factory()) Life.Bear(root);
            });
            (load.Progress, load.IsOver) = (1, true);
            done?.Invoke();
        });
        return load;
    }

    private static void Remove(Scene? scene)
    {
        if (scene == null) return;
        // Once more for what the last hooks have made, which belongs to this scene as long as it is there.
        for (int i = 0; i < 2; i++)
            foreach (var root in Objects.Roots.ToArray()) Remove(scene, root);
        loaded.Remove(scene);
    }

    private static void Remove(Scene scene, SceneObject x)
    {
        if (x.Scene == scene) Objects.DestroyNow(x);
        else
            foreach (var child in x.Children.ToArray()) Remove(scene, child);
    }

    internal static void RunAsked()
    {
        if (asked.Count == 0) return;
        var now = asked.ToArray();
        asked.Clear();
        foreach (var change in now)
            try { change(); }
            catch (Exception e) { Log.Error(e); }
    }

    /// <summary>Exempts an object, with all that is under it now, from dying with its scene.</summary>
    public static void KeepOverScenes(this SceneObject x)
    {
        x.Scene = null;
        foreach (var child in x.Children) child.KeepOverScenes();
    }
}
