using System.Numerics;

namespace Engine;

/// <summary>Hears of bodies in its trigger box.</summary>
public interface ITrigger
{
    /// <summary>A body has come into the box. Called once for each contact.</summary>
    void Entered(Box other) { }

    /// <summary>A body is in the box. Called in every physics step, the first one included.</summary>
    void Stays(Box other) { }
}

/// <summary>An upright box: a body, or a trigger that notices bodies.</summary>
public sealed class Box : Component
{
    internal static readonly List<Box> Bodies = [], Triggers = [];
    internal readonly HashSet<Box> Touching = [];

    /// <summary>Local units.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Its middle, seen from the object.</summary>
    public Vector2 Offset { get; set; }

    public bool IsTrigger { get; set; }

    protected override void TurnedOn() => (IsTrigger ? Triggers : Bodies).Add(this);

    protected override void TurnedOff()
    {
        Bodies.Remove(this);
        Triggers.Remove(this);
        Touching.Clear();
        foreach (var trigger in Triggers) trigger.Touching.Remove(this);
    }

    internal bool Overlaps(Box other)
    {
        var (a, b) = (Area(), other.Area());
        return a.Left < b.Right && b.Left < a.Right && a.Bottom < b.Top && b.Bottom < a.Top;
    }

    private Clip Area()
    {
        ref readonly var matrix = ref Owner.Matrix;
        Vector2 a = matrix.At(Offset.X - Size.X / 2, Offset.Y - Size.Y / 2), b = matrix.At(Offset.X + Size.X / 2, Offset.Y + Size.Y / 2);
        return new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
    }
}

/// <summary>There is no physics engine: boxes that overlap, and one arc.</summary>
public static class Physics
{
    /// <summary>World units a second, each second.</summary>
    public static Vector2 Gravity { get; set; }

    internal static void Reset()
    {
        Gravity = default;
        Box.Bodies.Clear();
        Box.Triggers.Clear();
    }

    internal static void TestOverlaps()
    {
        if (Box.Triggers.Count == 0) return;
        using var triggers = Snapshot.Of(Box.Triggers);
        using var bodies = Snapshot.Of(Box.Bodies);
        foreach (var trigger in triggers)
            foreach (var body in bodies)
            {
                if (!trigger.IsLive || !body.IsLive || body.Owner == trigger.Owner) continue;
                if (!trigger.Overlaps(body)) trigger.Touching.Remove(body);
                else Tell(trigger, body, trigger.Touching.Add(body));
            }
    }

    private static void Tell(Box trigger, Box body, bool isNew)
    {
        using var parts = Snapshot.Of(trigger.Owner.Components);
        foreach (var part in parts)
        {
            if (part is not ITrigger listener || !part.IsLive) continue;
            try
            {
                if (isNew) listener.Entered(body);
                listener.Stays(body);
            }
            catch (Exception e) { Log.Error(e); }
        }
    }
}
