using System.Numerics;

namespace Engine;

/// <summary>The root of an interface: it always fills its camera's view, in units of <see cref="UnitPixels"/> screen pixels.</summary>
public sealed class Canvas : Component
{
    internal static readonly List<Canvas> All = [];
    private float unitPixels = 2;
    private Camera? found;
    private (Vector2 Centre, float PixelsPerUnit, int Width, int Height) filled;

    /// <summary>None: the one tagged "gui_cam", looked up anew when the last one is gone.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Higher numbers lie in front.</summary>
    public int Order { get; set; }

    public float UnitPixels
    {
        get => unitPixels;
        set
        {
            unitPixels = value;
            Owner?.Invalidate();
        }
    }

    /// <summary>The camera it is drawn by now; none while there is no active one.</summary>
    internal Camera? View
    {
        get
        {
            if (Camera != null) return Camera is { IsLive: true } ? Camera : null;
            if (found is not { IsLive: true }) found = Camera.Live.Find(static one => one.Owner.Tag == "gui_cam") ?? found.OrNone();
            return found is { IsLive: true } ? found : null;
        }
    }

    /// <summary>From back to front; of equal number, the older one behind.</summary>
    internal static List<Canvas> InOrder()
    {
        foreach (var canvas in All) canvas.Follow();
        for (int i = 1; i < All.Count; i++)
            for (int at = i; at > 0 && All[at - 1].Order > All[at].Order; at--) (All[at - 1], All[at]) = (All[at], All[at - 1]);
        return All;
    }

    /// <summary>The canvas on which an object stands.</summary>
    internal static Canvas? Above(SceneObject? x)
    {
        while (x != null && x.Canvas == null) x = x.Parent;
        return x?.Canvas;
    }

    internal override void Attached()
    {
        Owner.Canvas = this;
        Rectangle.Ensure(Owner);
    }

    protected override void TurnedOn() => All.Add(this);

    protected override void TurnedOff() => All.Remove(this);

    /// <summary>The camera may have moved or been exchanged, and the screen resized.</summary>
    private void Follow()
    {
        if (filled != Filling()) Owner.Invalidate(always: true);
        _ = Owner.Matrix;
    }

    private (Vector2, float, int, int) Filling()
    {
        // Places are asked for also while the camera is switched off, behind the open shop.
        var camera = Camera ?? View ?? found;
        return (camera?.Owner.WorldPosition ?? Vector2.Zero, camera?.PixelsPerUnit ?? 0, Screen.Width, Screen.Height);
    }

    /// <summary>Whatever stands above it, the canvas lies exactly over its camera's view.</summary>
    internal Affine Place()
    {
        filled = Filling();
        var rectangle = Owner.Rect!;
        rectangle.SetSize(new Vector2(Screen.Width, Screen.Height) / unitPixels);
        var (centre, pixelsPerUnit, _, _) = filled;
        float scale = pixelsPerUnit == 0 ? 1 : unitPixels / pixelsPerUnit;
        var middle = rectangle.Size * (new Vector2(0.5f) - rectangle.Pivot) * scale;
        return new() { A = scale, D = scale, X = centre.X - middle.X, Y = centre.Y - middle.Y };
    }
}
