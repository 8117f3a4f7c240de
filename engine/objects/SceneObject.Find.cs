namespace Engine;

public sealed partial class SceneObject
{
    public T? Get<T>() where T : class
    {
        for (int i = 0; i < components.Count; i++)
            if (components[i] is T found && !components[i].IsGone) return found;
        return null;
    }

    /// <summary>Itself first, then everything active below it, in tree order.</summary>
    public T? GetInChildren<T>() where T : class => Search<T>(activeOnly: true);

    /// <summary>As <see cref="GetInChildren{T}"/>, inactive objects too.</summary>
    public T? GetInAll<T>() where T : class => Search<T>(activeOnly: false);

    public List<T> GetAllInChildren<T>(bool activeOnly = true) where T : class
    {
        var found = new List<T>();
        Collect(found, activeOnly);
        return found;
    }

    /// <summary>Itself first, then its parents upwards.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first object of this name below, inactive ones too: direct children before deeper ones.</summary>
    public SceneObject? Child(string name)
    {
        for (int i = 0; i < children.Count; i++)
            if (children[i].Name == name) return children[i];
        for (int i = 0; i < children.Count; i++)
            if (children[i].Child(name) is { } found) return found;
        return null;
    }

    internal void Collect<T>(List<T> found, bool activeOnly) where T : class
    {
        if (activeOnly && !active) return;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is T match && !components[i].IsGone) found.Add(match);
        for (int i = 0; i < children.Count; i++) children[i].Collect(found, activeOnly);
    }

    internal T? Search<T>(bool activeOnly) where T : class
    {
        if (activeOnly && !active) return null;
        if (Get<T>() is { } own) return own;
        for (int i = 0; i < children.Count; i++)
            if (children[i].Search<T>(activeOnly) is { } found) return found;
        return null;
    }

    internal SceneObject? Search(string text, bool isTag)
    {
        if (!active) return null;
        if ((isTag ? Tag : Name) == text) return this;
        for (int i = 0; i < children.Count; i++)
            if (children[i].Search(text, isTag) is { } found) return found;
        return null;
    }
}
