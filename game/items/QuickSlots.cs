using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The row of items below the world. A tap uses one, or chooses it for a screen that asks for an item.</summary>
public sealed class QuickSlots : Component, IFrame
{
    /// <summary>How dark the rest of the screen is while an item is chosen, from 0 to 1.</summary>
    private const float dimming = 0.54f;
    private const float use_volume = 0.8f, pop_time = 0.35f;

    private readonly Dictionary<IItemImpl, GlobalStatusEffectsViewItem> status_effect_view_items = [];
    private VostleProfileModel? profile;
    private Action<ItemInstance?>? on_choose;
    private Func<ItemInstance, bool>? can_choose;
    private OverlayHighlighter? overlay_highlighter;

    public World world;
    public Template overlay_highlighter_fab;
    public ItemIconList item_list;
    public GlobalStatusEffectsView status_effects_view;
    public AudioClip potion_use_clip;
    /// <summary>The effects of used items that still run, in the order of their use.</summary>
    public readonly List<IItemImpl> item_impls = [];
    public QuickSlotsMode mode = QuickSlotsMode.REGULAR;

    protected override void Started()
    {
        SyncList();
        profile = VostleUtil.GetProfile();
        profile.on_add_item_to_inventory += OnProfileAddItemToInventory;
        profile.on_add_item_to_inventory += ShowNewest;
        profile.on_remove_item_from_inventory += OnProfileAddItemToInventory;
    }

    protected override void Destroyed()
    {
        if (profile == null) return;
        profile.on_add_item_to_inventory -= OnProfileAddItemToInventory;
        profile.on_add_item_to_inventory -= ShowNewest;
        profile.on_remove_item_from_inventory -= OnProfileAddItemToInventory;
    }

    public void Frame(float dt)
    {
        for (int i = item_impls.Count - 1; i >= 0; i--)
            if (item_impls[i].IsDone()) Drop(i);
        for (int i = 0; i < item_impls.Count; i++) item_impls[i].Step(dt);
    }

    private void Drop(int i)
    {
        if (status_effect_view_items.Remove(item_impls[i], out var icon)) status_effects_view.Remove(icon);
        item_impls.RemoveAt(i);
    }

    public void SyncList() => item_list.Init(VostleUtil.GetProfile().data.item_inventory, 0, new(), Choose, null, can_choose);

    private void OnProfileAddItemToInventory(ItemType item) => SyncList();

    /// <summary>The new item pops up large, since it was picked up far above the row.</summary>
    private void ShowNewest(ItemType item) =>
        item_list.container.Children[^1].Children[0].ScaleTo(1, pop_time).From(new Vector2(2)).Ease(EaseKind.OutBack).Real();

    /// <summary>Whether the team is on the road. Nothing asks for it: items can be used at home, too.</summary>
    public bool CanUseItems() => world.GetCurrentChunk() is { } chunk && !chunk.idx.IsHome();

    private void Choose(ItemInstance item)
    {
        if (mode == QuickSlotsMode.REGULAR) Use(item);
        if (mode != QuickSlotsMode.SELECTOR) return;
        on_choose.Raise(item);
        EndSelectionMode();
    }

    /// <summary>Two fingers may tap an item in the same frame, and it is used once.</summary>
    private void Use(ItemInstance item)
    {
        if (!VostleUtil.GetProfile().data.item_inventory.Contains(item)) return;
        var impl = ItemImplFactory.Get(item.item_type);
        if (Fallen.AreNeededFor(impl) && !Fallen.IsAnybody)
        {
            LockTracker.Tell("Nobody has\nfallen", this);
            return;
        }
        if (impl is SpellImpl { IsAnybodyInReach: false })
        {
            LockTracker.Tell("No enemy\nis near", this);
            return;
        }
        impl.Activate(success =>
        {
            if (success) OnUsed(item, impl);
            // A banish scroll reaches less far than the others, and bosses withstand it.
            else if (impl is BanishSpellImpl) LockTracker.Tell("No one near\nto banish", this);
        });
    }

    private void OnUsed(ItemInstance item, IItemImpl impl)
    {
        item_impls.Add(impl);
        if (!impl.IsDone()) status_effect_view_items[impl] = status_effects_view.AddItemEffect(item.item_type, impl);
        VostleUtil.GetProfile().DepleteItem(item);
        EngineUtil.GetAudioPlayer()?.Play(potion_use_clip, use_volume);
    }

    /// <summary>The next tap hands over an item instead of using it. A tap beside the row hands over none.</summary>
    public void StartSelectionMode(Action<ItemInstance?> on_choose, Func<ItemInstance, bool>? can_choose)
    {
        mode = QuickSlotsMode.SELECTOR;
        (this.on_choose, this.can_choose) = (on_choose, can_choose);
        overlay_highlighter = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
        overlay_highlighter.Init(Get<Rectangle>()!, dimming, () =>
        {
            EndSelectionMode();
            on_choose(null);
        });
        SyncList();
    }

    public void EndSelectionMode()
    {
        mode = QuickSlotsMode.REGULAR;
        (on_choose, can_choose) = (null, null);
        overlay_highlighter.OrNone()?.PrettyDestroy();
        SyncList();
    }
}

public enum QuickSlotsMode
{
    NONE     = -1,
    REGULAR  = 0,
    SELECTOR = 1,
}
