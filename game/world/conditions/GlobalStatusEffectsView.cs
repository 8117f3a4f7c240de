using Engine;

namespace Vostle;

/// <summary>The strip of icons for what works on the whole party.</summary>
public sealed class GlobalStatusEffectsView : Component
{
    public Template sprite_view_item_fab;
    /// <summary>The template of an entry of words. Nothing adds one yet.</summary>
    public Template text_view_item_fab;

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
