using Engine;

namespace Vostle;

/// <summary>Finds room for the number between the heads and the buttons.</summary>
public partial class DamageView
{
    // All in canvas units.

    /// <summary>How much of a wide monster its neighbour's number may cover.</summary>
    private const float seen_beside = 6;
    private const float half_bar = 13, letter_gap = 2;

    private float LineHeight => MathF.Max(text_height * Owner.ScaleY, trait_icon_container.Children[0].Active ? icon_height : 0);

    private float Height => Get<Rectangle>()!.Y + stand.Y * Owner.ScaleY;

    /// <summary>Lets the number's line begin at least this far above its place.</summary>
    public void BeginAbove(float height) => BeginHigher(height + LineHeight / 2);

    public void BeginHigher(float height)
    {
        Raise(height);
        KeepBelowButtons();
        begin = Height;
    }

    /// <summary>The room between the end of the number's rise and the buttons.</summary>
    private float Room => FloatingTexts.Container.Get<Rectangle>()!.Height / 2 - FloatingTexts.buttons_end - distance - LineHeight / 2 - Height;

    /// <summary>A tall monster's numbers begin before its head.</summary>
    private void KeepBelowButtons() => stand.Y += MathF.Min(0, MathF.Floor(Room)) / Owner.ScaleY;

    /// <summary>How much further up this number has to be, so that a newer one fits below it.</summary>
    public float GetOverlap(DamageView newer) => newer.Height + (newer.LineHeight + LineHeight) / 2 - Height;

    /// <summary>How much this number, once raised by the height, has still to rise so that it doesn't cover the other one. They may touch.</summary>
    public float GetWayAbove(DamageView other, float height)
    {
        float way = GetOverlap(other) - height;
        bool is_apart = way <= 1 || way >= LineHeight + other.LineHeight - 1 || Left >= other.Right + letter_gap || Right <= other.Left - letter_gap;
        return is_apart ? 0 : way;
    }

    /// <summary>How much this number has to rise so that it doesn't cover the monster's head and health.</summary>
    public float GetWayAbove(WorldCharacter monster)
    {
        var place = FloatingTexts.PlaceOf(monster.stand);
        bool is_beside = Left >= place.X + MathF.Max(half_bar, monster.WidthRight - seen_beside)
            || Right <= place.X - MathF.Max(half_bar, monster.WidthLeft - seen_beside);
        return is_beside ? 0 : place.Y + monster.hp_bar_go!.Get<HPBar>()!.Top + LineHeight / 2 - Height;
    }

    private float Middle => Get<Rectangle>()!.X + stand.X * Owner.ScaleX;

    private float Left => Middle - text.PreferredSize.X * Owner.ScaleX / 2 + MathF.Min(0, IconReach);

    private float Right => Middle + text.PreferredSize.X * Owner.ScaleX / 2 + MathF.Max(0, IconReach);

    /// <summary>How far the icons reach out beside the text, negative to the left.</summary>
    public float IconReach
    {
        get
        {
            float reach = 0;
            for (int i = 0; i < most_icons; i++)
                if (trait_icon_container.Children[i] is { Active: true } icon) reach += icon.Get<Rectangle>()!.X < 0 ? 1 - icon_height : icon_height - 1;
            return reach;
        }
    }

    public void Raise(float height) => stand.Y += MathF.Max(0, MathF.Round(height)) / Owner.ScaleY;
}
