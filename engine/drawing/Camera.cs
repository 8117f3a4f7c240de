using System.Numerics;

namespace Engine;

/// <summary>A view into the plane in which all objects stand. Its place is rounded to whole screen pixels.</summary>
public sealed class Camera : Component
{
    internal static readonly List<Camera> Live = [];

    /// <summary>The camera that shows the world.</summary>
    public static Camera? Main { get; private set; }

    /// <summary>Half the height of its view, in world units.</summary>
    public float HalfHeight { get; set; } = 4.8f;

    public Rgba Background { get; set; } = Rgba.Black;

    public bool IsMain { get; set; }

    /// <summary>Moves the picture without moving the camera, in world units: for shakes.</summary>
    public Vector2 Shift { get; set; }

    public float PixelsPerUnit => Screen.Height / 2f / HalfHeight;

    protected override void Created()
    {
        if (IsMain) Main = this;
    }

    protected override void TurnedOn() => Live.Add(this);

    protected override void TurnedOff() => Live.Remove(this);

    protected override void Destroyed()
    {
        if (Main == this) Main = null;
    }

    internal static void Reset()
    {
        Main = null;
        Live.Clear();
    }

    /// <summary>To screen pixels, (0, 0) at the lower left. Also while the camera is switched off.</summary>
    public Vector2 ToScreen(Vector2 world) => (world - Owner.WorldPosition) * PixelsPerUnit + Middle;

    /// <summary>To shares of the screen, 0 to 1.</summary>
    public Vector2 ToViewport(Vector2 world) => ToScreen(world) / new Vector2(Screen.Width, Screen.Height);

    /// <summary>From screen pixels.</summary>
    public Vector2 ToWorld(Vector2 screen) => (screen - Middle) / PixelsPerUnit + Owner.WorldPosition;

    private static Vector2 Middle => new(Screen.Width / 2f, Screen.Height / 2f);

    /// <summary>An object's matrix, carried on to screen pixels.</summary>
    internal Affine Onto(in Affine matrix)
    {
        float scale = PixelsPerUnit;
        var place = Owner.WorldPosition + Shift;
        float x = MathF.Round(place.X * scale), y = MathF.Round(place.Y * scale);
        return new()
        {
            A = matrix.A * scale, B = matrix.B * scale, C = matrix.C * scale, D = matrix.D * scale,
            X = matrix.X * scale - x + Screen.Width / 2f,
            Y = matrix.Y * scale - y + Screen.Height / 2f,
        };
    }
}
