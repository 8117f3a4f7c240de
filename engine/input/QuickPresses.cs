using System.Numerics;

namespace Engine;

/// <summary>
/// Whoever presses twice quickly means what stood there at first. What has come under the finger since, because something closed, the screen
/// changed or a page was rebuilt, takes no press until half a second has passed.
/// </summary>
internal static class QuickPresses
{
    /// <summary>Seconds.</summary>
    private const float Quick = 0.5f;

    /// <summary>Screen pixels: a finger that taps on moves no further, and neighbouring buttons lie further apart.</summary>
    private const float SamePlace = 15;

    private static readonly List<Past> past = [];

    static QuickPresses() => Host.OnReset(past.Clear);

    /// <summary>Whether a press that lands here was meant for something else.</summary>
    public static bool IsStray(Vector2 place, SceneObject? met)
    {
        past.RemoveAll(static one => Clock.RealNow - one.Ended >= Quick);
        return met != null && past.Exists(one => Vector2.Distance(one.Place, place) < SamePlace && one.Met != met && !(one.WasEverywhere && IsEverywhere(met)));
    }

    public static void Note(Vector2 place, SceneObject? met) => past.Add(new(place, Clock.RealNow, met, IsEverywhere(met)));

    private static bool IsEverywhere(SceneObject? met) => met?.Get<Button>() is { IsSameEverywhere: true };

    private readonly record struct Past(Vector2 Place, double Ended, SceneObject? Met, bool WasEverywhere);
}
