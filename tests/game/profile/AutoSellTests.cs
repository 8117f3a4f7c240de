using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public class AutoSellTests : ProfileFixture
{
    public AutoSellTests() => Data.auto_sell_enabled = true;

    [Fact]
    public void A_scrapped_capture_is_counted_and_paid_but_enters_no_list()
    {
        var bat = profile.CreateCharacter(CharacterDefStore.Get(BAT), true, 1, null);
        Assert.True(profile.AddCharacterToRerollInventory(bat, CharacterSourcesAndSinks.DROP, false));
        Assert.Equal((20, 1, 0, 0), (Data.gold, Data.num_characters_captured, Data.character_inventory.Count, Data.reroll_inventory.Count));
    }

    [Fact]
    public void Rarity_and_wanted_traits_spare_a_monster()
    {
        Assert.False(profile.CheckAutoSellCriteria(Give(CENTAUR)));
        Data.auto_sell_trait_whitelist = [new(TraitID.RAGE, AutoSellType.LEARNABLE)];
        Assert.False(profile.CheckAutoSellCriteria(Give(BAT, 1, TraitID.RAGE)));
        Assert.True(profile.CheckAutoSellCriteria(Give(BAT, 1, TraitID.SLIME)));
    }

    [Fact]
    public void The_next_tribute_keeps_as_many_as_it_needs()
    {
        Build(BuildingID.ALTAR, 1);
        var (first, second) = (Give(EAGLE), Give(BAT));
        Assert.False(profile.CheckAutoSellCriteria(first));
        Assert.True(profile.CheckAutoSellCriteria(second));

        Give(EAGLE);
        Assert.True(profile.CheckAutoSellCriteria(first));

        // While the first tribute is being paid, the second one, a rat and an elephant, counts.
        Data.tribute_start_time = 5;
        Assert.False(profile.CheckAutoSellCriteria(Give(RAT)));
    }
}
