using System.Numerics;

namespace Engine;

/// <summary>
/// A press counts for what the player could see and mean. What stood there all along takes it at once. What has come to light at a place since it
/// was pressed, because something closed, opened or was rebuilt, takes none until half a second after that press, nor before it could be noticed.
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

    /// <summary>Whether a press that lands here was meant for something else.</summary>
    public static bool IsStray(Vector2 place, SceneObject? hit) => hit != null && spots.Exists(spot => spot.IsNear(place) && spot.HasJustBrought(hit));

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
        private double since;

        public bool IsNear(Vector2 other) => Vector2.Distance(place, other) < SamePlace;

        public void Look()
        {
            object? now = MeaningOf(HitTest.Top(place));
            if (!Equals(now, top)) (top, since) = (now, Clock.RealNow);
        }

        public bool HasJustBrought(SceneObject hit)
        {
            Look();
            if (Equals(MeaningOf(hit), meant) || Clock.RealNow - Ended >= Quick && Clock.RealNow - since >= Noticing) return false;
            bool isNew = ((Component?)hit.Rect ?? hit.Get<TouchBox>()!).LiveSince >= began;
            return isNew || !Equals(top, meant) && !Ui.Hits(place).Exists(one => Equals(MeaningOf(one), meant));
        }
    }
}
