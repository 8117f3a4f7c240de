using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The icons of a monster's traits in two rows: three in each, or four closer together for those with seven or eight slots. Fewer stand in the middle.</summary>
public sealed class TraitStrip : LayoutGroup
{
    private const int size = 14, few = 6;

    protected override Vector2 Arrange(Vector2 area)
    {
        // Not in the order of the children: whoever has fired last lies in front.
        var icons = Owner.Get<TraitIconList>()!.icons.ConvertAll(icon => icon.Owner).FindAll(Takes);
        int in_a_row = icons.Count > few ? 4 : Math.Clamp(icons.Count, 1, 3);
        float pitch = MathF.Min(size, MathF.Floor((area.X - size) / Math.Max(1, in_a_row - 1))), top = icons.Count > 3 ? 0 : MathF.Floor((area.Y - size) / 2);
        float left = MathF.Floor((area.X - (in_a_row - 1) * pitch - size) / 2);
        for (int i = 0; i < icons.Count; i++)
        {
            // The eighth picture ends the first row: it shows the fourth trait.
            var (column, row) = i > few ? (3, 0) : i < 3 ? (i, 0) : (i - 3, 1);
            Put(icons[i].Get<Rectangle>()!, left + column * pitch, top + row * size);
        }
        return new((in_a_row - 1) * pitch + size, 2 * size);
    }

    /// <summary>The strip, 42 x 28 or wider, and the golden frame for the innate trait, which stands somewhere else.</summary>
    /// <param name="explains">Under a finger or mouse, which does nothing else there.</param>
    public static (TraitIconList Strip, SceneObject Core) Make(bool hides_closed_slots = false, bool explains = false)
    {
        var icons = Enumerable.Range(0, 8).Select(_ => Tile(explains)).ToList();
        var core = new Rectangle { SizeOffset = new(size + 2) };
        var list = new TraitIconList { icons = icons, core_container = core, hides_closed_slots = hides_closed_slots };
        _ = new SceneObject("traits") { list, new TraitStrip(), icons.Select(icon => icon.Owner) };
        return (list, new("core") { core, Skin.GoldRing(), Tile(explains).Owner });
    }

    private static TraitIcon Tile(bool explains)
    {
        var icon = new TraitIcon
        {
            empty_slot_spr = Skin.Sprite("trait_slot_open"), unfillable_slot_spr = Skin.Sprite("trait_slot_closed"),
            counter_label = Text.Count(),
        };
        _ = new SceneObject("trait") { Rectangle.Middle(size, size), Skin.Of("trait_slot_closed"), icon, icon.counter_label.Fill(0, 0, 0, 0) };
        if (explains) icon.Owner.Add(new TappedTip());
        return icon;
    }
}
