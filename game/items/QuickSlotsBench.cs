using Engine;

namespace Vostle;

/// <summary>A full row, of which only scrolls can be chosen.</summary>
public sealed class QuickSlotsBench : SceneTest
{
    public override void Open()
    {
        BenchPage.OpenGame(static () =>
        {
            ItemType[] items =
            [
                ItemType.LARGE_HP_POTION, ItemType.SMALL_ATK_AND_SPEED, ItemType.MEGA_HOLY_WATER,
                ItemType.GREATER_FIRE_SCROLL, ItemType.REVIVE, ItemType.LESSER_BANISH_SCROLL,
            ];
            foreach (var item in items)
                VostleUtil.GetProfile().AddItemToInventory(new(item), ItemSourcesAndSinks.DROP);
            Objects.Find<QuickSlots>()!.StartSelectionMode(static _ => { }, static item => ItemDefStore.Get(item.item_type).category == ItemCategory.SCROLL);
        });
        Until("the row is there", static () => Objects.Find<QuickSlots>() != null);
        Check("a tap beside it ends the choice", static () =>
        {
            Objects.Find<OverlayHighlighter>()!.top.Get<Button>()!.OnClick.Raise();
            return Objects.Find<QuickSlots>()!.mode == QuickSlotsMode.REGULAR;
        });
    }
}
