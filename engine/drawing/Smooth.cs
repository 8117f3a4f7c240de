using System.Numerics;

namespace Engine;

/// <summary>
/// For what moves in physics steps: from the frame hooks on it stands between its last two places, since 50 steps on 60 frames
/// would otherwise stop a scrolling view at every sixth frame. A place written by frame code wins.
/// </summary>
public sealed class Smooth : Component
{
    /// <summary>World units. Whatever gets farther in one step has jumped, and is shown there at once.</summary>
    private const float Leap = 0.5f;

    private static readonly List<Smooth> all = [];
    private Vector2 before, after, shown;
    private bool isShown;

    internal static void Reset() => all.Clear();

    protected override void TurnedOn()
    {
        all.Add(this);
        (before, isShown) = (Owner.Position, false);
    }

    protected override void TurnedOff() => all.Remove(this);

    /// <summary>Physics goes on from the true place, not from the one that was shown.</summary>
    internal static void BeforeSteps()
    {
        foreach (var x in all)
            if (x.isShown && x.Owner.Position == x.shown) x.Owner.Position = x.after;
            else x.after = x.before = x.Owner.Position;
    }

    internal static void BeforeStep()
    {
        foreach (var x in all) x.before = x.Owner.Position;
    }

    internal static void AfterSteps()
    {
        float share = (float)(Clock.Owed / Clock.Step);
        foreach (var x in all)
        {
            x.after = x.Owner.Position;
            var way = x.after - x.before;
            x.Owner.Position = MathF.Abs(way.X) > Leap || MathF.Abs(way.Y) > Leap ? x.after : x.before + way * share;
            x.shown = x.Owner.Position;
            x.isShown = true;
        }
    }
}
