using Engine;

namespace Vostle;

/// <summary>Where the card stands in the list, whose edges may cut it.</summary>
public partial class BuildingListItem
{
    private const float margin = 4, fade_speed = 8;

    private Rectangle Container => Owner.Parent!.Get<Rectangle>()!;

    private float Width => Get<Rectangle>()!.Width;

    private float ViewWidth => Container.Owner.Parent!.Get<Rectangle>()!.Width;

    /// <summary>The way from the left edge of the view to the card's middle.</summary>
    private float Middle
    {
        get
        {
            var place = Get<Rectangle>()!;
            return Container.X + place.X + (0.5f - place.Pivot.X) * place.Width;
        }
    }

    public bool IsFullyVisible() => Width / 2 < Middle && Middle < ViewWidth - Width / 2;

    public void SnapIfNotFullyVisible(bool center)
    {
        if (!IsFullyVisible()) SnapToVisible(center);
    }

    /// <summary>Moves the list until the card is seen whole.</summary>
    public void SnapToVisible(bool center)
    {
        float x = Middle, half = Width / 2, view = ViewWidth;
        if (x <= half) Container.X += half - x + margin;
        else if (x >= view - half)
        {
            float moved = Container.X - (x - (view - half) + (center ? view / 2 : margin));
            Container.X = MathF.Max(moved, -(Container.Width - view - 2));
        }
    }

    /// <summary>Half words look broken, and nobody shall press a button whose price is cut off.</summary>
    private void SyncWords(bool instant)
    {
        bool is_readable = IsFullyVisible();
        words.TakesTouches = is_readable;
        float alpha = is_readable ? 1 : 0;
        if (words.Alpha != alpha) words.Alpha = instant ? alpha : Math.Clamp(words.Alpha + (alpha * 2 - 1) * fade_speed * Clock.RealDt, 0, 1);
    }
}
