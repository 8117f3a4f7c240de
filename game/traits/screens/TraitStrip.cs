using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The icons of a monster's traits in two rows: three in each, or four closer together for those with seven or eight slots.</summary>
public sealed class TraitStrip : LayoutGroup
{
    /// <summary>Units from edge to edge of an icon, and the number of icons up to which three stand in a row.</summary>
    private const int size = 14, few = 6;

    protected override Vector2 Arrange(Vector2 area)
    {
        // Not in the order of the children: the icon that fired last lies in front.
        var icons = Owner.Get<TraitIconList>()!.icons.ConvertAll(icon => icon.Owner).FindAll(Takes);
        int in_a_row = icons.Count > few ? 4 : 3;
        float pitch = MathF.Min(size, MathF.Floor((area.X - size) / (in_a_row - 1)));
        float left = MathF.Floor((area.X - (in_a_row - 1) * pitch - size) / 2);
        for (int i = 0; i < icons.Count; i++)
        {
            // The eighth picture ends the first row: it shows the fourth trait.
            var (column, row) = i > few ? (3, 0) : i < 3 ? (i, 0) : (i - 3, 1);
            Put(icons[i].Get<Rectangle>()!, left + column * pitch, row * size);
        }
        return new((in_a_row - 1) * pitch + size, 2 * size);
    }

    /// <summary>The strip, 42 x 28 or wider, and the golden frame for the innate trait, which stands somewhere else.</summary>
    /// <param name="has_taps">Whether also a tap explains an icon, not only a resting mouse. For places where nothing below takes taps.</param>
    public static (TraitIconList Strip, SceneObject Core) Make(bool has_taps = false)
    {
        var icons = Enumerable.Range(0, 8).Select(_ => Tile(has_taps)).ToList();
        var core = new Rectangle { SizeOffset = new(size + 2) };
        var list = new TraitIconList { icons = icons, core_container = core };
        _ = new SceneObject("traits") { list, new TraitStrip(), icons.Select(icon => icon.Owner) };
        return (list, new("core") { core, Skin.GoldRing(), Tile(has_taps).Owner });
    }

    private static TraitIcon Tile(bool has_taps)
    {
        var icon = new TraitIcon
        {
            empty_slot_spr = Skin.Sprite("trait_slot_open"), unfillable_slot_spr = Skin.Sprite("trait_slot_closed"),
            counter_label = Text.Count(),
        };
        _ = new SceneObject("trait") { Rectangle.Middle(size, size), Skin.Of("trait_slot_closed"), icon, icon.counter_label.Fill(0, 0, 0, 0) };
        icon.Owner.Add(has_taps ? new TappedTip() : new MouseTip());
        return icon;
    }
}
