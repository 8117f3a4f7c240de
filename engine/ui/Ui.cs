using System.Numerics;

namespace Engine;

/// <summary>What lies under a point, and where things stand on the screen.</summary>
public static class Ui
{
    /// <summary>Everything touchable under a point of the screen, topmost first: all canvases, then touch boxes in the world.</summary>
    public static List<SceneObject> Hits(Vector2 point)
    {
        var found = new List<SceneObject>();
        Hits(point, found);
        return found;
    }

    /// <summary>Fills a list of the caller's, for code that asks again and again.</summary>
    public static void Hits(Vector2 point, List<SceneObject> found)
    {
        found.Clear();
        HitTest.Find(point, found);
    }

    /// <summary>Lays out what stands under a rectangle at once, for code that needs the new sizes or places in this frame.</summary>
    public static void LayoutNow(Rectangle rect) => LayoutQueue.Run(rect.Owner);

    /// <summary>The camera that shows an object.</summary>
    public static Camera? ViewOf(SceneObject? x) => Canvas.Above(x) is { } canvas ? canvas.View : Camera.Main;

    /// <summary>The middle of an object on the screen: of its rectangle, or of its touch box in the world.</summary>
    public static Vector2 Centre(SceneObject x)
    {
        if (ViewOf(x) is not { } view) throw new InvalidOperationException($"no camera shows {x}");
        var middle = x.Rect != null ? (x.Rect.Min + x.Rect.Max) / 2 : x.Get<TouchBox>()?.Offset ?? Vector2.Zero;
        return view.ToScreen(x.Matrix.At(middle.X, middle.Y));
    }

    /// <summary>Whether a point of the screen lies on an object's rectangle.</summary>
    public static bool Covers(SceneObject x, Vector2 point)
    {
        if (x.Rect == null || ViewOf(x) is not { } view) return false;
        Vector2 low = view.ToScreen(x.Matrix.At(x.Rect.Min.X, x.Rect.Min.Y)), high = view.ToScreen(x.Matrix.At(x.Rect.Max.X, x.Rect.Max.Y));
        return point.X >= low.X && point.X <= high.X && point.Y >= low.Y && point.Y <= high.Y;
    }

    internal static bool Handles<T>(SceneObject x) where T : class
    {
        for (int i = 0; i < x.ComponentList.Count; i++)
            if (x.ComponentList[i] is T) return true;
        return false;
    }

    /// <summary>A rectangle's area in screen pixels, y up.</summary>
    internal static Clip Area(SceneObject x, Camera view, float unit)
    {
        var toScreen = view.Onto(x.Matrix);
        return toScreen.IsUpright ? ScreenBox.Of(toScreen, x.Rect!, unit).ToClip() : Around(toScreen, x.Rect!);
    }

    /// <summary>The upright area that holds a turned rectangle.</summary>
    private static Clip Around(in Affine toScreen, Rectangle rect)
    {
        Vector2 min = rect.Min, max = rect.Max;
        Vector2 a = toScreen.At(min.X, min.Y), b = toScreen.At(min.X, max.Y), c = toScreen.At(max.X, max.Y), d = toScreen.At(max.X, min.Y);
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(MathF.Floor(low.X), MathF.Floor(low.Y), MathF.Ceiling(high.X), MathF.Ceiling(high.Y));
    }
}
