using System.Collections;

namespace Engine;

/// <summary>
/// A named thing in the tree of the game: it has a place, children and components. Written as one nested initialiser,
/// <c>new SceneObject("card") { new Image { ... }, child }</c>; its components wake when the whole tree stands.
/// </summary>
public sealed partial class SceneObject : IEnumerable
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private bool active = true;

    /// <summary>All parents are active. Kept up to date, since every frame asks for it.</summary>
    internal bool IsTreeActive = true;
    internal bool IsMade, IsDoomed, IsGone, IsInPool, AwaitsLayout;
    internal int TweenCount;
    internal Scene? Scene;

    /// <summary>What the pool knows of the object; none when it isn't from there.</summary>
    internal PoolOrigin? Origin;

    public SceneObject(string name = "", string tag = "", bool active = true) => (Name, Tag, this.active) = (name, tag, active);

    public string Name { get; set; }

    public string Tag { get; set; }

    public SceneObject? Parent { get; private set; }

    /// <summary>The first child is drawn first, so it lies behind.</summary>
    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    internal List<SceneObject> ChildList => children;

    internal List<Component> ComponentList => components;

    /// <summary>Its own switch; see <see cref="IsLive"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Parent?.Layout?.Touch();
            Life.Refresh(this);
        }
    }

    /// <summary>It and all its parents are active.</summary>
    public bool IsLive => active && IsTreeActive && !IsGone;

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            TakeOutOf(Parent.children);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.Layout?.Touch();
        }
    }

    public void Add(Component component)
    {
        component.Owner = this;
        components.Add(component);
        component.Attached();
        if (IsMade) Life.Create(component);
    }

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Adds a child; none is left out, so that a template can write a condition in its tree.</summary>
    public void Add(SceneObject? child) => child?.SetParent(this);

    public void Add(IEnumerable<SceneObject?> children)
    {
        foreach (var child in children) Add(child);
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    /// <summary>Hangs it under another object, as the last child. Its local place stays, unless it must not jump on the screen.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = false)
    {
        // Nobody would ever find or end what lives under something gone.
        parent = parent.OrNone();
        if (parent == Parent && (IsMade || parent != null)) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"\"{Name}\" can't hang under itself");
        var place = keepWorld ? (WorldPosition, WorldScale) : default;

        if (Parent != null)
        {
            TakeOutOf(Parent.children);
            Parent.Layout?.Touch();
        }
        else TakeOutOf(Objects.RootList);
        Parent = parent;
        if (parent != null)
        {
            parent.children.Add(this);
            parent.Layout?.Touch();
        }
        else if (IsMade) Objects.RootList.Add(this);
        Invalidate(always: true);

        if (keepWorld) SetWorld(place.Item1, place.Item2);
        if (IsMade) Life.Refresh(this);
        else if (parent is { IsMade: true }) Life.Bear(this);
    }

    /// <summary>Searches from the end: the lists are long, and mostly the newest objects go.</summary>
    private void TakeOutOf(List<SceneObject> siblings)
    {
        if (siblings.LastIndexOf(this) is >= 0 and var at) siblings.RemoveAt(at);
    }

    /// <summary>Below 0: this one comes first when the tree is walked.</summary>
    internal int CompareInTree(SceneObject other)
    {
        SceneObject a = this, b = other;
        int deeper = Depth(a) - Depth(b);
        for (int i = deeper; i > 0; i--) a = a.Parent!;
        for (int i = deeper; i < 0; i++) b = b.Parent!;
        if (a == b) return deeper;
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        var siblings = a.Parent?.children ?? Objects.RootList;
        return siblings.IndexOf(a) - siblings.IndexOf(b);
    }

    private static int Depth(SceneObject x)
    {
        int depth = 0;
        while (x.Parent != null) (x, depth) = (x.Parent, depth + 1);
        return depth;
    }

    internal void Forget(Component component)
    {
        components.Remove(component);
        if (Visual == component) Visual = null;
        if (Group == component) Group = null;
        if (Layout == component) Layout = null;
    }

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";
}
