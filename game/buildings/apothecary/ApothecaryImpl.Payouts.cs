/*
 * Rolls the contents of a finished batch at the moment of the claim and puts them in the bag. A
 * claim first asks whether the batch is ready, then rolls as many items as the current level
 * grants, and passes them to Claim with the method that restarts that product's timer. A refused
 * claim leaves the timer alone, so the batch stays ready and is rolled anew on the next try.
 */
using static Vostle.ItemType;

namespace Vostle;

/// <summary>What is in a batch turns out when it is fetched.</summary>
public partial class ApothecaryImpl
{
    /// <summary>
    /// The row is the level's size and the column is the random pick, so the rows must stay in the
    /// order small, medium, large.
    /// </summary>
    private static readonly ItemType[][] potions =
    [
        [SMALL_ATK_POTION, SMALL_DEF_POTION, SMALL_HP_POTION, SMALL_AVOID_POTION],
        [MEDIUM_ATK_POTION, MEDIUM_DEF_POTION, MEDIUM_HP_POTION, MEDIUM_AVOID_POTION],
        [LARGE_ATK_POTION, LARGE_DEF_POTION, LARGE_HP_POTION, LARGE_AVOID_POTION],
    ];

    private static readonly ItemType[][] scrolls =
    [
        [LESSER_ATTACK_SCROLL, LESSER_FIRE_SCROLL, LESSER_ICE_SCROLL, LESSER_STUN_SCROLL, LESSER_BANISH_SCROLL],
        [GREATER_ATTACK_SCROLL, GREATER_FIRE_SCROLL, GREATER_ICE_SCROLL, GREATER_STUN_SCROLL, GREATER_BANISH_SCROLL],
    ];

    /// <summary>
    /// Needs a production level, or it throws. The claims keep to that, since without a level the
    /// progress is 0 and no payout is made.
    /// </summary>
    public ItemType GetRandomPotion() => Util.Choose(potions[GetCurrentProductionLevel()!.size]);
    public ItemType GetRandomScroll() => Util.Choose(scrolls[GetCurrentProductionLevel()!.scroll_size]);

    public List<ItemInstance> GetPayout() => Make(GetCurrentProductionLevel()!.quantity, GetRandomPotion);
    public List<ItemInstance> GetScrollPayout() => Make(GetCurrentProductionLevel()!.scroll_quantity, GetRandomScroll);

    /// <summary>
    /// The choice is made once per item, so a batch of two can hold two different kinds.
    /// </summary>
    private static List<ItemInstance> Make(int quantity, Func<ItemType> choose) => [.. Enumerable.Range(0, quantity).Select(_ => new ItemInstance(choose()))];

    /// <summary>Hands out a batch. False when it isn't ready, or when the bag has no room for the whole batch: then it waits on.</summary>
    public bool ClaimPotion() => IsPotionReady() && Claim(GetPayout(), StartPotionProduction);
    public bool ClaimScroll() => IsScrollReady() && Claim(GetScrollPayout(), StartScrollProduction);

    private static bool Claim(List<ItemInstance> payout, Action start_next)
    {
        // The room is checked before anything changes: two potions with one free place give 1 < 2,
        // and neither is handed out.
        if (VostleProfileModel.max_num_items - Profile.data.item_inventory.Count < payout.Count) return false;
        start_next();
        foreach (var item in payout) Profile.AddItemToInventory(item, ItemSourcesAndSinks.APOTHECARY);
        return true;
    }
}
