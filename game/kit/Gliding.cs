using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Lets the children of a row glide to their new places instead of jumping there.</summary>
public static class Gliding
{
    /// <summary>Seconds of a glide.</summary>
    private const float time = 0.12f;

    public static void Change(SceneObject row, Action change)
    {
        Stop(row);
        var before = row.Children.ToDictionary(child => child, child => child.WorldPosition);
        change();
        Ui.LayoutNow(row.Get<Rectangle>()!);
        foreach (var child in row.Children)
            if (before.TryGetValue(child, out var from)) child.GlideFrom(from);
    }

    /// <summary>Lets something glide from a place in the world to where it stands now.</summary>
    public static void GlideFrom(this SceneObject x, Vector2 from)
    {
        var place = x.Get<Rectangle>()!.Anchored;
        x.WorldPosition = from;
        if (x.Get<Rectangle>()!.Anchored != place) x.Slide(place, time).Real();
    }

    /// <summary>Ends all gliding: the children stand at their places at once.</summary>
    public static void Stop(SceneObject row)
    {
        foreach (var child in row.Children) Tweens.Kill(child, complete: true);
    }
}
