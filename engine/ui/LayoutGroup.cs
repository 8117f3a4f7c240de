using System.Numerics;

namespace Engine;

/// <summary>
/// Places its active children. It works when something in it has changed: children, order, sizes, texts, settings.
/// In between, its children may be moved.
/// </summary>
public abstract class LayoutGroup : Component
{
    private Vector2 spacing;
    private Insets insets;
    private Align align;

    /// <summary>Between neighbours; in a grid, x between columns and y between rows.</summary>
    public Vector2 Gaps { get => spacing; set => Change(ref spacing, value); }

    /// <summary>The same in both directions.</summary>
    public float Spacing { get => spacing.X; set => Gaps = new(value); }

    public Insets Insets { get => insets; set => Change(ref insets, value); }

    /// <summary>Where the children stand when there is more room than they need.</summary>
    public Align Align { get => align; set => Change(ref align, value); }

    internal override void Attached()
    {
        Owner.Layout = this;
        Rectangle.Ensure(Owner);
        Touch();
    }

    /// <summary>Asks to be laid out at the end of this frame.</summary>
    public void Touch() => LayoutQueue.Add(Owner);

    /// <summary>Places the children and tells the size that the group needs for them, insets included.</summary>
    internal Vector2 Place(Vector2 size)
    {
        var around = new Vector2(insets.Left + insets.Right, insets.Top + insets.Bottom);
        return Arrange(size - around) + around;
    }

    /// <summary>Places the children inside the insets, and tells the size that they need there.</summary>
    protected abstract Vector2 Arrange(Vector2 area);

    protected static bool Takes(SceneObject child) => child is { Active: true, Rect.InLayout: true, IsDoomed: false };

    /// <summary>
    /// Its upper left corner comes to stand at this place inside the insets, y down. A child that is stretched across the group
    /// in one direction stays so.
    /// </summary>
    protected void Put(Rectangle child, float x, float y, bool keepsWidth = false, bool keepsHeight = false)
    {
        var size = child.Size;
        bool isWide = keepsWidth && child.AnchorMin.X != child.AnchorMax.X, isHigh = keepsHeight && child.AnchorMin.Y != child.AnchorMax.Y;
        child.SetAnchors(new(0, isHigh ? 0 : 1), new(isWide ? 1 : 0, 1));
        var corner = new Vector2(insets.Left + MathF.Floor(x), -insets.Top - MathF.Floor(y) - size.Y);
        if (isWide) (corner.X, size.X) = (insets.Left, -insets.Left - insets.Right);
        if (isHigh) (corner.Y, size.Y) = (insets.Bottom, -insets.Top - insets.Bottom);
        child.SizeOffset = size;
        child.Anchored = corner + size * child.Pivot;
    }

    private void Change<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Owner != null) Touch();
    }
}
