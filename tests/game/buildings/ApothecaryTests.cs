using Vostle;
using static Vostle.ItemType;

namespace Tests;

public sealed class ApothecaryTests : MachineFixture
{
    private readonly BuildingInstance building;
    private readonly ApothecaryImpl apothecary;

    public ApothecaryTests()
    {
        building = Stand(BuildingID.APOTHECARY, 1);
        apothecary = new(building);
    }

    private static string Describe(IEnumerable<ItemType> items) => string.Join(", ", items.Select(static item => ItemDefStore.Get(item).size));

    [Theory]
    [InlineData(1, 8, "MEDIUM", 0, "")]
    [InlineData(2, 4, "MEDIUM", 0, "")]
    [InlineData(3, 4, "MEDIUM", 8, "LESSER")]
    [InlineData(5, 4, "LARGE", 8, "LESSER")]
    [InlineData(6, 4, "LARGE, LARGE", 8, "LESSER")]
    [InlineData(8, 4, "LARGE, LARGE", 4, "GREATER")]
    [InlineData(10, 4, "LARGE, LARGE, LARGE", 4, "GREATER, GREATER")]
    public void Each_level_brews_its_own(int level, double potion_hours, string potions, double scroll_hours, string scrolls)
    {
        building.level = level;
        Assert.True(apothecary.ClaimPotion());
        Assert.Equal(potions, Describe(Bag));
        Data.item_inventory.Clear();
        Assert.Equal(scrolls != "", apothecary.ClaimScroll());
        Assert.Equal(scrolls, Describe(Bag));
        Assert.Equal((potion_hours * hour, scroll_hours * hour), (apothecary.GetPotionTimeRemaining(), apothecary.GetScrollTimeRemaining()));

        Data.item_inventory.Clear();
        Now += potion_hours * hour - 10;
        Assert.False(apothecary.ClaimPotion());
        Now += 10;
        Assert.True(apothecary.ClaimPotion());
        Assert.False(apothecary.ClaimPotion());
    }

    [Fact]
    public void A_batch_waits_for_room_and_for_the_time()
    {
        building.level = 6;
        for (int i = 0; i < 5; i++) Give(REVIVE);
        Assert.False(apothecary.ClaimPotion());
        Assert.True(apothecary.IsPotionReady());
        profile.DepleteItem(Data.item_inventory[0]);
        Now = -1;
        Assert.False(apothecary.ClaimPotion());
        Assert.Equal(4, Data.item_inventory.Count);
        Now = 1e9;
        Assert.True(apothecary.ClaimPotion());
        Assert.Equal(6, Data.item_inventory.Count);
    }

    [Theory]
    [InlineData(10, 14, "Your potions and scrolls are ready!", 14)]
    [InlineData(10, 20, "Your potions are ready!", 10)]
    [InlineData(20, 10, "Your scrolls are ready!", 10)]
    [InlineData(0, 10, "Your scrolls are ready!", 10)]
    [InlineData(10, 0, "Your potions are ready!", 10)]
    [InlineData(0, 0, null, 0)]
    public void Whoever_leaves_is_told_of_the_next_batch(double potions, double scrolls, string? text, double minutes)
    {
        building.level = 10;
        (Data.apothecary_start_time, Data.apothecary_scroll_start_time) = (Now + potions * minute - 4 * hour, Now + scrolls * minute - 4 * hour);
        Assert.Equal((text == null ? null : "Apothecary - " + text, minutes), Leave(apothecary));
    }

    [Fact]
    public void A_batch_begun_while_the_clock_ran_ahead_begins_anew()
    {
        Now += 365 * 24 * hour;
        apothecary.ClaimPotion();
        Now = 1e9;
        apothecary.Step(0);
        Assert.Equal(8 * hour, apothecary.GetPotionTimeRemaining());
    }
}
