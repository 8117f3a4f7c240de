using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The items in reach: a tap uses one, or chooses it for whoever asks.</summary>
public sealed class QuickSlots : Component, IFrame
{
    private const float dimmed = 0.54f, use_volume = 0.8f, pop_time = 0.35f;

    /// <summary>Longer than between two quick taps. On the road, and under a hand that stays there, whatever one looks at keeps its place.</summary>
    private const float stays_empty = 1, longest_gap = 8;

    /// <summary>Who fights has learned by heart where everything lies.</summary>
    private const float longest_fight = 40;

    /// <summary>Until one has seen that the others have moved up.</summary>
    private const float time_to_see = 0.3f;

    private readonly Dictionary<IItemImpl, GlobalStatusEffectsViewItem> status_effect_view_items = [];
    private VostleProfileModel? profile;
    private Action<ItemInstance?>? on_choose;
    private Func<ItemInstance, bool>? can_choose;
    private OverlayHighlighter? overlay_highlighter;
    private double emptied_at = -1;
    private double moved_up_at = -1;
    private bool has_newest;

    public Template overlay_highlighter_fab;
    public ItemIconList item_list;
    public GlobalStatusEffectsView status_effects_view;
    public AudioClip potion_use_clip;
    /// <summary>What is at work, in the order of its use.</summary>
    public readonly List<IItemImpl> item_impls = [];
    public QuickSlotsMode mode = QuickSlotsMode.REGULAR;

    protected override void Started()
    {
        SyncList();
        profile = VostleUtil.GetProfile();
        profile.on_add_item_to_inventory += OnProfileAddItemToInventory;
        profile.on_remove_item_from_inventory += OnProfileRemoveItemFromInventory;
    }

    protected override void Destroyed()
    {
        if (profile == null) return;
        profile.on_add_item_to_inventory -= OnProfileAddItemToInventory;
        profile.on_remove_item_from_inventory -= OnProfileRemoveItemFromInventory;
    }

    public void Frame(float dt)
    {
        for (int i = item_impls.Count - 1; i >= 0; i--)
            if (item_impls[i].IsDone()) Drop(i);
        for (int i = 0; i < item_impls.Count; i++) item_impls[i].Step(dt);
        if (emptied_at >= 0 && Clock.RealNow - emptied_at >= GetRest()) MoveUp();
    }

    private float GetRest() =>
        !has_newest && VostleUtil.GetPlayScene()?.GetPlayerParty()?.IsFighting == true ? longest_fight : CanUseItems() || Ui.Covers(Owner, Input.Pointer) ? longest_gap : stays_empty;

    private void Drop(int i)
    {
        if (status_effect_view_items.Remove(item_impls[i], out var icon)) status_effects_view.Remove(icon);
        item_impls.RemoveAt(i);
    }

    public void SyncList()
    {
        item_list.Init(VostleUtil.GetProfile().data.item_inventory, 0, new(), Choose, null, can_choose);
        emptied_at = -1;
        if (has_newest && item_list.container.Children.Count > 0) ShowNewest();
    }

    private void OnProfileAddItemToInventory(ItemType item)
    {
        has_newest = true;
        if (emptied_at < 0) SyncList();
    }

    /// <summary>The others stay where they are for a moment: a second quick tap would use up the next one.</summary>
    private void OnProfileRemoveItemFromInventory(ItemType item)
    {
        emptied_at = Clock.RealNow;
        foreach (var place in item_list.container.Children)
        {
            var icon = place.Get<ItemIconlistItem>()!;
            if (!profile!.data.item_inventory.Contains(icon.GetItem())) icon.Leave();
        }
    }

    private void MoveUp()
    {
        SyncList();
        moved_up_at = Clock.RealNow;
    }

    /// <summary>It was picked up far above, so it must catch the eye.</summary>
    private void ShowNewest()
    {
        has_newest = false;
        item_list.container.Children[^1].Children[0].ScaleTo(1, pop_time).From(new Vector2(2)).Ease(EaseKind.OutBack).Real();
    }

    /// <summary>At home there is nobody to strike, and whoever is there is well. The beaten drink nothing any more.</summary>
    public bool CanUseItems() =>
        VostleUtil.GetWorld()?.GetCurrentChunk() is { } chunk && !chunk.idx.IsHome() && VostleUtil.GetPlayScene()?.GetPlayerParty()?.GetIsDead() != true;

    private void Choose(ItemInstance item)
    {
        if (mode == QuickSlotsMode.REGULAR) Use(item);
        if (mode != QuickSlotsMode.SELECTOR) return;
        on_choose.Raise(item);
        EndSelectionMode();
    }

    /// <summary>A second finger may touch it in the frame in which it was used up, or mean what stood there a moment ago.</summary>
    private void Use(ItemInstance item)
    {
        if (!VostleUtil.GetProfile().data.item_inventory.Contains(item) || Clock.RealNow - moved_up_at < time_to_see) return;
        var impl = ItemImplFactory.Get(item.item_type);
        if (Fallen.AreNeededFor(impl) && !Fallen.IsAnybody)
        {
            LockTracker.Tell("Nobody has\nfallen", this);
            return;
        }
        if (!CanUseItems() && !Fallen.AreNeededFor(impl))
        {
            LockTracker.Tell("Keep it for\nthe road", this);
            return;
        }
        // The last enemy may fall under the finger.
        if (impl is SpellImpl { IsAnybodyInReach: false })
        {
            LockTracker.Tell("No enemy\nis near", this);
            return;
        }
        impl.Activate(success =>
        {
            if (success) OnUsed(item, impl);
            // It doesn't reach far, and bosses refuse to go.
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

    /// <summary>The next tap hands over an item instead of using it, or none when it goes beside them.</summary>
    public void StartSelectionMode(Action<ItemInstance?> on_choose, Func<ItemInstance, bool>? can_choose)
    {
        mode = QuickSlotsMode.SELECTOR;
        (this.on_choose, this.can_choose) = (on_choose, can_choose);
        overlay_highlighter = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
        overlay_highlighter.Init(Get<Rectangle>()!, dimmed, () =>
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
