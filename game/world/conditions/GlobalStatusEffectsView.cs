using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>
/// The icons of what works on the whole party. At home they stand in a row below the roads. Elsewhere that sky belongs to the fight, and they stand
/// two abreast between the offers and the buttons.
/// </summary>
public sealed class GlobalStatusEffectsView : Component, IFrame
{
    /// <summary>Interface units: the largest icon, from one to the next, and from the first row to the last that has room.</summary>
    private const int largest = 18, pitch = 19, room = 2 * pitch;
    private static readonly Vector2 below_roads = new(106, -53), before_buttons = new(103, -22);

    public World world;
    public Template sprite_view_item_fab;
    /// <summary>The template of an entry of words. All entries of this edition are pictures.</summary>
    public Template text_view_item_fab;

    public void Frame(float dt)
    {
        bool is_home = world.GetCurrentChunk().OrNone()?.idx.IsHome() != false;
        Get<Rectangle>()!.Anchored = is_home ? below_roads : before_buttons;
        var icons = Owner.Children;
        int across = is_home ? 8 : 2, rows = (icons.Count + across - 1) / across;
        // More than three rows move closer together.
        int down = Math.Min(pitch, room / Math.Max(1, rows - 1));
        for (int i = 0; i < icons.Count; i++)
        {
            var size = icons[i].Get<Graphic>()!.PreferredSize;
            icons[i].Get<Rectangle>()!.Anchored = new(i % across * pitch + largest / 2, size.Y / 2 - i / across * down - largest);
        }
    }

    public GlobalStatusEffectsViewItem AddChunkCondition(ChunkConditionID condition_id) => AddItem(AtlasProvider.Get("gui_atlas", "no_icon"), null);

    public GlobalStatusEffectsViewItem AddItemEffect(ItemType item_type, IItemImpl item_impl) => AddItem(ItemTypeHelpers.GetSprite(item_type), item_impl);

    public void Remove(GlobalStatusEffectsViewItem item) => item.PrettyDestroy();

    private GlobalStatusEffectsViewItem AddItem(Sprite? sprite, IItemImpl? item_impl)
    {
        var item = Templates.Make<GlobalStatusEffectsViewItem>(sprite_view_item_fab, Owner);
        item.Init(sprite, item_impl);
        return item;
    }
}
