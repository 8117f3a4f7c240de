using System.Numerics;

namespace Engine;

/// <summary>
/// The place of an interface object: anchored to a share of its parent's area, with a size of its own beyond it.
/// Its object's local position is the pivot, seen from the parent's pivot.
/// </summary>
public sealed class Rectangle : Component
{
    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), anchored, sizeOffset, size;
    private Fit fit;
    private bool isInLayout = true, isStandIn;

    /// <summary>The numbers of the art tables: from the parent's upper left corner, y down.</summary>
    public static Rectangle At(float x, float y, float w, float h) => new()
    {
        AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Anchored = new(x, -y), SizeOffset = new(w, h),
    };

    /// <summary>Over the whole parent, inset by these edges.</summary>
    public static Rectangle Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) => new()
    {
        AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Pivot = Vector2.Zero, Anchored = new(left, bottom), SizeOffset = new(-left - right, -top - bottom),
    };

    /// <summary>Its middle stands this far from the parent's middle, y up.</summary>
    public static Rectangle Middle(float w, float h, float x = 0, float y = 0) => new() { Anchored = new(x, y), SizeOffset = new(w, h) };

    public Vector2 AnchorMin { get => anchorMin; set => SetSizing(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => SetSizing(ref anchorMax, value); }

    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>The pivot, seen from its place between the anchors.</summary>
    public Vector2 Anchored { get => anchored; set => Set(ref anchored, value); }

    public float X { get => anchored.X; set => Anchored = new(value, anchored.Y); }

    public float Y { get => anchored.Y; set => Anchored = new(anchored.X, value); }

    /// <summary>The size minus the anchors' span.</summary>
    public Vector2 SizeOffset { get => sizeOffset; set => SetSizing(ref sizeOffset, value); }

    public Vector2 Size
    {
        get
        {
            // In an initialiser there is no parent yet whose span would count.
            if (Owner == null) return sizeOffset;
            _ = Owner.Matrix;
            return size;
        }
        set => SizeOffset = value - (anchorMax - anchorMin) * (Owner?.Parent?.Rect?.Size ?? Vector2.Zero);
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }

    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>From the parent's lower left anchor to its own lower left corner, and the same above.</summary>
    public Vector2 EdgeMin
    {
        get => anchored - sizeOffset * pivot;
        set { var max = EdgeMax; SizeOffset = max - value; Anchored = value + sizeOffset * pivot; }
    }

    public Vector2 EdgeMax
    {
        get => anchored + sizeOffset * (Vector2.One - pivot);
        set { var min = EdgeMin; SizeOffset = value - min; Anchored = min + sizeOffset * pivot; }
    }

    /// <summary>Its own area, seen from its pivot.</summary>
    public Vector2 Min => -pivot * Size;

    public Vector2 Max => (Vector2.One - pivot) * Size;

    /// <summary>In the world: lower left, upper left, upper right, lower right.</summary>
    public Vector2[] Corners
    {
        get
        {
            ref readonly var matrix = ref Owner.Matrix;
            Vector2 min = Min, max = Max;
            return [matrix.At(min.X, min.Y), matrix.At(min.X, max.Y), matrix.At(max.X, max.Y), matrix.At(max.X, min.Y)];
        }
    }

    /// <summary>A point of the screen, seen from the pivot.</summary>
    public Vector2 FromScreen(Vector2 point, Camera camera) => Owner.Matrix.Back(camera.ToWorld(point));

    /// <summary>What lies outside is neither drawn nor touched.</summary>
    public bool Clips { get; set; }

    /// <summary>Its size follows what it holds: a text, a picture, the children of a layout group.</summary>
    public Fit Fit
    {
        get => fit;
        set
        {
            fit = value;
            if (Owner != null) LayoutQueue.Add(Owner);
        }
    }

    /// <summary>Off: the parent's layout group leaves it where it is put.</summary>
    public bool InLayout
    {
        get => isInLayout;
        set
        {
            isInLayout = value;
            Owner?.Parent?.Layout?.Touch();
        }
    }

    internal Vector2 LocalPivot { get; private set; }

    public void SetAnchors(Vector2 min, Vector2 max)
    {
        AnchorMin = min;
        AnchorMax = max;
    }

    internal override void Attached()
    {
        if (Owner.Rect is { isStandIn: true } standIn) Owner.Forget(standIn);
        Owner.Rect = this;
        if (fit != Fit.None) LayoutQueue.Add(Owner);
    }

    /// <summary>Whoever needs a rectangle and has none yet gets one that fits itself; one written after it takes its place.</summary>
    internal static void Ensure(SceneObject owner)
    {
        if (owner.Rect == null) owner.Add(new Rectangle { isStandIn = true, Fit = Fit.Both });
    }

    internal void Move(Vector2 by) => Anchored += by;

    /// <summary>Reckons size and place inside the parent, which is up to date.</summary>
    internal void Arrange(Rectangle? parent)
    {
        var area = parent?.size ?? Vector2.Zero;
        var span = (anchorMax - anchorMin) * area;
        size = span + sizeOffset;
        LocalPivot = anchorMin * area - (parent?.pivot ?? Vector2.Zero) * area + span * pivot + anchored;
    }

    /// <summary>For canvases, whose size comes from the screen.</summary>
    internal void SetSize(Vector2 value)
    {
        if (size == value) return;
        size = value;
        TellResized();
    }

    /// <summary>Layout must know at once, though sizes themselves are reckoned only when somebody asks.</summary>
    internal void TellResized()
    {
        Owner.Layout?.Touch();
        (Owner.Visual as Graphic)?.Resized();
        foreach (var child in Owner.ChildList)
            if (child.Rect is { } rect && rect.anchorMin != rect.anchorMax) rect.TellResized();
    }

    private void SetSizing(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        Set(ref field, value);
        if (Owner == null) return;
        TellResized();
        Owner.Parent?.Layout?.Touch();
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Owner?.Invalidate();
    }
}
