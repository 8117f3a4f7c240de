using System.Numerics;

namespace Engine;

public sealed partial class SceneObject
{
    private float x, y, z, rotation, scaleX = 1, scaleY = 1;
    private Affine matrix = Affine.One;
    private bool isStale = true;

    // The object's rectangle, kept here since it is asked for many times a frame.
    internal Rectangle? Rect;
    internal Canvas? Canvas;
    internal Visual? Visual;
    internal Group? Group;
    internal LayoutGroup? Layout;

    public float X { get => Rect != null ? Local.X : x; set => Position = new(value, Y); }

    public float Y { get => Rect != null ? Local.Y : y; set => Position = new(X, value); }

    /// <summary>Only sorts: what has the larger z lies behind.</summary>
    public float Z { get => z; set => z = value; }

    /// <summary>Seen from the parent. On a rectangle: its pivot, seen from the parent's pivot.</summary>
    public Vector2 Position
    {
        get => Rect != null ? Local : new(x, y);
        set
        {
            if (Rect != null) Rect.Move(value - Local);
            else if (x != value.X || y != value.Y)
            {
                (x, y) = (value.X, value.Y);
                Invalidate();
            }
        }
    }

    /// <summary>Degrees, against the clock.</summary>
    public float Rotation
    {
        get => rotation;
        set { if (rotation != value) { rotation = value; Invalidate(); } }
    }

    public Vector2 Scale
    {
        get => new(scaleX, scaleY);
        set { if (scaleX != value.X || scaleY != value.Y) { (scaleX, scaleY) = (value.X, value.Y); Invalidate(); } }
    }

    public float ScaleX { get => scaleX; set => Scale = new(value, scaleY); }

    public float ScaleY { get => scaleY; set => Scale = new(scaleX, value); }

    public Vector2 WorldPosition
    {
        get { ref readonly var m = ref Matrix; return new(m.X, m.Y); }
        set => Position = Parent == null ? value : Parent.Matrix.Back(value);
    }

    /// <summary>Lengths only: a mirrored parent does not make it negative.</summary>
    public Vector2 WorldScale => Matrix.Scale;

    /// <summary>From its own coordinates to the world's.</summary>
    public ref readonly Affine Matrix
    {
        get
        {
            if (isStale) Refresh();
            return ref matrix;
        }
    }

    private Vector2 Local
    {
        get
        {
            if (isStale) Refresh();
            return Rect!.LocalPivot;
        }
    }

    /// <summary>Its place, and with it that of everything below, has to be reckoned anew.</summary>
    internal void Invalidate(bool always = false)
    {
        if (isStale && !always) return;
        isStale = true;
        for (int i = 0; i < children.Count; i++) children[i].Invalidate(always);
    }

    internal void SetWorld(Vector2 position, Vector2 scale)
    {
        var above = Parent?.WorldScale ?? Vector2.One;
        Scale = new(above.X == 0 ? 0 : MathF.CopySign(scale.X / above.X, scaleX), above.Y == 0 ? 0 : MathF.CopySign(scale.Y / above.Y, scaleY));
        WorldPosition = position;
    }

    private void Refresh()
    {
        if (Parent is { isStale: true }) Parent.Refresh();
        isStale = false;
        if (Canvas != null)
        {
            matrix = Canvas.Place();
            return;
        }
        float atX = x, atY = y;
        if (Rect != null)
        {
            Rect.Arrange(Parent?.Rect);
            (atX, atY) = (Rect.LocalPivot.X, Rect.LocalPivot.Y);
        }
        var own = Affine.Of(atX, atY, scaleX, scaleY, rotation);
        matrix = Parent == null ? own : Affine.Join(Parent.matrix, own);
    }
}
