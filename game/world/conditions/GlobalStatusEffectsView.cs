using Engine;

namespace Vostle;

/// <summary>The strip of icons for what works on the whole party. It makes room for the words of an offer and for news of the time away, which come to the same place.</summary>
public sealed class GlobalStatusEffectsView : Component, IFrame
{
    private const float fade_speed = 8;

    private ConditionalIcons? offers;
    private Meanwhile? slip;

    public Template sprite_view_item_fab;
    /// <summary>For entries of words; nothing adds one yet.</summary>
    public Template text_view_item_fab;

    protected override void Started() => (offers, slip) = (Objects.Find<ConditionalIcons>(), Objects.Find<Meanwhile>());

    public void Frame(float dt)
    {
        var view = Get<Group>()!;
        view.Alpha = offers.OrNone()?.HasWordsOut == true || slip.OrNone()?.IsShown == true ? 0 : MathF.Min(1, view.Alpha + fade_speed * Clock.RealDt);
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
