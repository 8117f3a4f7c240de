namespace Engine;

/// <summary>A factory of trees, registered under a path. Its copies carry the path's last part as their name.</summary>
public sealed class Template(string path, Func<SceneObject> build)
{
    public string Path { get; } = path;
    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

    internal SceneObject Build()
    {
        var x = build();
        x.Name = Name;
        return x;
    }
}

public static class Templates
{
    private static readonly Dictionary<string, Template> all = [];

    static Templates() => Host.OnReset(static () => Complete = null);

    /// <summary>Gives every copy what it needs from its surroundings, before anything in it wakes.</summary>
    public static Action<SceneObject>? Complete { get; set; }

    public static IEnumerable<Template> All => all.Values;

    public static Template Register(string path, Func<SceneObject> build) => all[path] = new(path, build);

    public static bool Has(string path) => all.ContainsKey(path);

    public static Template Get(string path) => all.TryGetValue(path, out var template) ? template : throw new KeyNotFoundException($"there is no template \"{path}\"");

    /// <summary>A copy that stands under <paramref name="parent"/> from the start. Its components have woken when this returns.</summary>
    public static SceneObject Make(Template template, SceneObject? parent = null)
    {
        var tree = template.Build();
        Complete?.Invoke(tree);
        return Place(tree, parent);
    }

    public static SceneObject Make(string path, SceneObject? parent = null) => Make(Get(path), parent);

    public static T Make<T>(Template template, SceneObject? parent = null) where T : class =>
        Make(template, parent).GetInAll<T>() ?? throw new InvalidOperationException($"template \"{template.Path}\" has no {typeof(T).Name}");

    /// <summary>Brings a tree to life that was written down on the spot.</summary>
    public static SceneObject Place(SceneObject tree, SceneObject? parent = null)
    {
        if (parent != null) tree.SetParent(parent);
        Life.Bear(tree);
        return tree;
    }
}
