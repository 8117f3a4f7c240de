using System.Numerics;

namespace Engine;

/// <summary>
/// A press counts for what the player could see and mean. What stood there all along takes it at once. What has come to light at a place since it
/// was pressed, because something closed, opened or was rebuilt, takes none until half a second after that press, nor before it could be noticed.
/// Whoever taps on and on notices nothing.
/// </summary>
internal static class QuickPresses
{
    /// <summary>Seconds: after a press, after something has come to light, and until a press is forgotten.</summary>
    private const float Quick = 0.5f, Noticing = 0.25f, Memory = 3;

    /// <summary>Screen pixels: a finger that taps on moves no further.</summary>
    private const float SamePlace = 15;

    private static readonly List<Spot> spots = [];

    static QuickPresses() => Host.OnReset(spots.Clear);

    /// <summary>Keeps an eye on the places that were pressed.</summary>
    public static void Watch()
    {
        spots.RemoveAll(static spot => Clock.RealNow - spot.Ended >= Memory);
        foreach (var spot in spots) spot.Look();
    }

    /// <summary>Whether a press that lands here was meant for something else. What has come in this very frame hasn't even been drawn.</summary>
    public static bool IsStray(Vector2 place, SceneObject? hit) =>
        hit != null && (LiveSince(hit) >= Clock.RealNow || spots.Exists(spot => spot.IsNear(place) && spot.HasJustBrought(hit)));

    private static double LiveSince(SceneObject hit) => ((Component?)hit.Rect ?? hit.Get<TouchBox>()!).LiveSince;

    public static void Note(Vector2 place, object? meant, double began)
    {
        spots.RemoveAll(spot => spot.IsNear(place));
        spots.Add(new(place, meant, began));
    }

    public static object? MeaningOf(SceneObject? hit)
    {
        var clicked = Pointing.Receiver<IClick>(hit);
        return clicked?.Get<IMeant>()?.Meaning ?? clicked ?? hit;
    }

    /// <summary>A place that was pressed, and what was meant.</summary>
    private sealed class Spot(Vector2 place, object? meant, double began)
    {
        public readonly double Ended = Clock.RealNow;
        private object? top;
        private double since, refused;

        public bool IsNear(Vector2 other) => Vector2.Distance(place, other) < SamePlace;

        /// <summary>What is merely closed for a while is seen all along, unlike what a curtain hides.</summary>
        public void Look()
        {
            if (Wipe.Hides(place)) (top, since) = (null, Clock.RealNow);
            else if (MeaningOf(HitTest.Top(place)) is { } now && !Equals(now, top))
            {
                if (top != null) since = Clock.RealNow;
                top = now;
            }
        }

        public bool HasJustBrought(SceneObject hit)
        {
            Look();
            if (Equals(MeaningOf(hit), meant)) return false;
            double liveSince = LiveSince(hit);
            if (Clock.RealNow - Ended >= Quick && Clock.RealNow - Math.Max(refused, Math.Max(since, liveSince)) >= Noticing) return false;
            if (liveSince < began && (Equals(top, meant) || Ui.Hits(place).Exists(one => Equals(MeaningOf(one), meant)))) return false;
            refused = Clock.RealNow;
            return true;
        }
    }
}
