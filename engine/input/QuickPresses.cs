using System.Numerics;

namespace Engine;

/// <summary>
/// A press counts for what the player could see and mean. So the place of each press is watched for a while: as long as it shows the same, it takes
/// the next press at once. What has come to light there since, because something closed, opened or was rebuilt, takes none until half a second after
/// the first press, nor before it could be noticed.
/// </summary>
internal static class QuickPresses
{
    /// <summary>Seconds: after the press before, of something new in view, and until a press is forgotten.</summary>
    private const float Quick = 0.5f, Noticing = 0.25f, Memory = 3;

    /// <summary>Screen pixels: a finger that taps on moves no further.</summary>
    private const float SamePlace = 15;

    private static readonly List<Spot> spots = [];

    static QuickPresses() => Host.OnReset(spots.Clear);

    public static void Watch()
    {
        spots.RemoveAll(static spot => Clock.RealNow - spot.Pressed >= Memory);
        foreach (var spot in spots) spot.Look();
    }

    /// <summary>Whether a press that lands here was meant for something else.</summary>
    public static bool IsStray(Vector2 place) => spots.Exists(spot => spot.IsNear(place) && spot.HasJustChanged);

    public static void Note(Vector2 place, object? meant)
    {
        spots.RemoveAll(spot => spot.IsNear(place));
        spots.Add(new(place, meant));
    }

    public static object? MeaningOf(SceneObject? hit) => Pointing.Receiver<IClick>(hit)?.Get<IMeant>()?.Meaning ?? hit;

    /// <summary>A place that was pressed, and what a press there would mean by now.</summary>
    private sealed class Spot(Vector2 place, object? meant)
    {
        public readonly double Pressed = Clock.RealNow;
        private object? now;
        private double since;

        public bool IsNear(Vector2 other) => Vector2.Distance(place, other) < SamePlace;

        public bool HasJustChanged
        {
            get
            {
                Look();
                return !Equals(now, meant) && (Clock.RealNow - Pressed < Quick || Clock.RealNow - since < Noticing);
            }
        }

        public void Look()
        {
            if (MeaningOf(HitTest.Top(place)) is var top && !Equals(top, now)) (now, since) = (top, Clock.RealNow);
        }
    }
}
