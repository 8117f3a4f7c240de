using System.Numerics;

namespace Engine;

/// <summary>The root of an interface: it always fills its camera's view, in units of <see cref="UnitPixels"/> screen pixels.</summary>
public sealed class Canvas : Component
{
    internal static readonly List<Canvas> All = [];
    private float unitPixels = 2;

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
            if (found is not { IsLive: true }) found = Objects.FindTag("gui_cam")?.Get<Camera>();
            return found is { IsLive: true } ? found : null;
        }
    }

    private Camera? found;

    internal override void Attached() => Owner.Canvas = this;

    protected override void TurnedOn() => All.Add(this);

    protected override void TurnedOff() => All.Remove(this);

    /// <summary>Whatever stands above it, the canvas lies exactly over its camera's view.</summary>
    internal Affine Place()
    {
        var rectangle = Owner.Rect!;
        rectangle.SetSize(new Vector2(Screen.Width, Screen.Height) / unitPixels);
        var camera = Camera ?? View ?? found;
        float scale = camera == null ? 1 : unitPixels / camera.PixelsPerUnit;
        var centre = camera?.Owner.WorldPosition ?? Vector2.Zero;
        var middle = rectangle.Size * (new Vector2(0.5f) - rectangle.Pivot) * scale;
        return new() { A = scale, D = scale, X = centre.X - middle.X, Y = centre.Y - middle.Y };
    }
}
