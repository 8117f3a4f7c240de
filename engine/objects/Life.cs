using System.Reflection;

namespace Engine;

/// <summary>The moments of every component: created, turned on, started, its hooks in every frame, turned off.</summary>
internal static class Life
{
    private static readonly Dictionary<Type, int> places = [];
    private static readonly PriorityQueue<Component, Component> pending = new(Comparer<Component>.Create(Compare));
    private static readonly List<SceneObject> unborn = [];
    private static readonly HookList<IFrame> frames = new();
    private static readonly HookList<IPhysics> steps = new();
    private static readonly HookList<ILate> lates = new();
    private static readonly HookList<IAppPause> pauses = new();
    private static long serial;
    private static int expecting;

    public static void Reset()
    {
        pending.Clear();
        unborn.Clear();
        frames.Clear();
        steps.Clear();
        lates.Clear();
        pauses.Clear();
        expecting = 0;
    }

    /// <summary>By fixed place, then by age.</summary>
    public static int Compare(Component a, Component b) => a.HookPlace != b.HookPlace ? a.HookPlace.CompareTo(b.HookPlace) : a.Serial.CompareTo(b.Serial);

    /// <summary>Runs a scene's factory: whatever it hangs into the living tree wakes together at the end.</summary>
    public static void Together(Action build)
    {
        expecting++;
        try { build(); }
        finally
        {
            if (--expecting == 0)
            {
                var trees = unborn.ToArray();
                unborn.Clear();
                Wake(trees);
            }
        }
    }

    /// <summary>The tree stands: its components wake, parents first, those with a fixed place before all others.</summary>
    public static void Bear(SceneObject tree)
    {
        if (tree.IsMade) return;
        Mark(tree, Scenes.Newest);
        if (expecting > 0) unborn.Add(tree);
        else Wake(tree);
    }

    private static void Mark(SceneObject x, Scene? scene)
    {
        x.IsMade = true;
        x.Scene = scene;
        x.IsTreeActive = x.Parent == null || x.Parent.Active && x.Parent.IsTreeActive;
        if (x.Parent == null) Objects.RootList.Add(x);
        foreach (var child in x.ChildList) Mark(child, scene);
    }

    private static void Wake(params ReadOnlySpan<SceneObject> trees)
    {
        var all = new List<Component>();
        foreach (var tree in trees) Gather(tree, all);
        bool isSorted = true;
        for (int i = 0; i < all.Count; i++)
        {
            Register(all[i]);
            isSorted &= i == 0 || Compare(all[i - 1], all[i]) <= 0;
        }
        if (!isSorted) all.Sort(Compare);
        foreach (var component in all) Awake(component);
    }

    private static void Gather(SceneObject x, List<Component> all)
    {
        all.AddRange(x.ComponentList);
        foreach (var child in x.ChildList) Gather(child, all);
    }

    /// <summary>A component that joins an object which stands already.</summary>
    public static void Create(Component component)
    {
        Register(component);
        if (expecting == 0 || !IsUnborn(component.Owner)) Awake(component);
    }

    private static bool IsUnborn(SceneObject x) => unborn.Contains(x) || x.Parent != null && IsUnborn(x.Parent);

    private static void Register(Component component)
    {
        if (component.Serial != 0) return;
        component.Serial = ++serial;
        component.HookPlace = PlaceOf(component.GetType());
    }

    private static int PlaceOf(Type type)
    {
        if (!places.TryGetValue(type, out int place))
            places[type] = place = type.GetCustomAttribute<HookOrderAttribute>(inherit: true)?.Place ?? HookOrderAttribute.Others;
        return place;
    }

    private static void Awake(Component component)
    {
        if (component.WasCreated || component.IsGone) return;
        component.WasCreated = true;
        frames.Add(component);
        steps.Add(component);
        lates.Add(component);
        pauses.Add(component);
        try { component.CallCreated(); }
        catch (Exception e) { Log.Error(e); }
        Refresh(component);
    }

    /// <summary>Something about its being active has changed, for it and all below.</summary>
    public static void Refresh(SceneObject x)
    {
        x.IsTreeActive = x.Parent == null || x.Parent.Active && x.Parent.IsTreeActive;
        if (!x.IsMade) return;
        using (var components = Snapshot.Of(x.ComponentList))
            foreach (var component in components) Refresh(component);
        using var children = Snapshot.Of(x.ChildList);
        foreach (var child in children)
            if (child.Parent == x && child.IsTreeActive != (x.Active && x.IsTreeActive)) Refresh(child);
    }

    public static void Refresh(Component component)
    {
        if (!component.WasCreated || component.IsEnding) return;
        bool live = component.Enabled && component.Owner.IsLive;
        if (live == component.IsLive) return;
        component.IsLive = live;
        try
        {
            if (live)
            {
                component.LiveSince = Clock.RealNow;
                if (!component.HasStarted) pending.Enqueue(component, component);
                component.CallTurnedOn();
            }
            else
            {
                Routines.StopAll(component);
                component.CallTurnedOff();
            }
        }
        catch (Exception e) { Log.Error(e); }
    }

    /// <summary>Starts whoever waits for it, also those that this brings about, until nobody is left.</summary>
    public static void RunStarts()
    {
        while (pending.TryDequeue(out var component, out _))
        {
            if (component.HasStarted || !component.IsLive) continue;
            component.HasStarted = true;
            try { component.CallStarted(); }
            catch (Exception e) { Log.Error(e); }
        }
    }

    public static void RunFrames(float dt)
    {
        var all = frames.Walk();
        for (int i = 0, count = all.Count; i < count; i++)
            if (all[i] is { IsReady: true } hook)
                try { hook.Does.Frame(dt); }
                catch (Exception e) { Log.Error(e); }
    }

    public static void RunSteps()
    {
        var all = steps.Walk();
        for (int i = 0, count = all.Count; i < count; i++)
            if (all[i] is { IsReady: true } hook)
                try { hook.Does.Step(); }
                catch (Exception e) { Log.Error(e); }
    }

    public static void RunLates(float dt)
    {
        var all = lates.Walk();
        for (int i = 0, count = all.Count; i < count; i++)
            if (all[i] is { IsReady: true } hook)
                try { hook.Does.Late(dt); }
                catch (Exception e) { Log.Error(e); }
    }

    public static void TellPaused(bool paused)
    {
        foreach (var hook in pauses.Walk().ToArray())
            if (hook.Component.IsLive)
                try { hook.Does.Paused(paused); }
                catch (Exception e) { Log.Error(e); }
    }

    public static void Sweep()
    {
        frames.Sweep();
        steps.Sweep();
        lates.Sweep();
        pauses.Sweep();
    }
}
