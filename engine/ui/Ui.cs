namespace Engine;

/// <summary>What lies under a point, and where things stand on the screen.</summary>
public static class Ui
{
    /// <summary>Lays out what stands under a rectangle at once, for code that needs the new sizes or places in this frame.</summary>
    public static void LayoutNow(Rectangle rect) => LayoutQueue.Run(rect.Owner);

    internal static bool Handles<T>(SceneObject x) where T : class
    {
        for (int i = 0; i < x.ComponentList.Count; i++)
            if (x.ComponentList[i] is T) return true;
        return false;
    }

    /// <summary>A rectangle's area in screen pixels, y up.</summary>
    internal static Clip Area(SceneObject x, Camera view, float unit) => ScreenBox.Of(view.Onto(x.Matrix), x.Rect!, unit).ToClip();
}
