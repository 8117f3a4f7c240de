using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public class LevellingTests : ProfileFixture
{
    [Fact]
    public void Gold_pays_for_the_next_level_or_nothing_happens()
    {
        var warrior = Give(WARRIOR);
        Data.gold = 50;
        for (int i = 0; i < 3; i++) profile.LevelUpCharacter(warrior.id, null);

        Assert.Equal((2, 30, 1), (warrior.level, Data.gold, Data.num_character_level_events));
        Assert.Equal((2, 2, 0), (Data.highest_level_achieved, Data.highest_common_level_achieved, Data.highest_rare_level_achieved));
    }

    [Fact]
    public void Sixty_counts_once()
    {
        var warrior = Give(WARRIOR, 59);
        profile.LevelUpCharacter(warrior.id, [Give(CENTAUR, 1), Give(CENTAUR, 1), Give(CENTAUR, 1)]);
        Data.gold = long.MaxValue;
        profile.LevelUpCharacter(warrior.id, null);
        Assert.Equal((61, 1, 3, 1), (warrior.level, Data.num_characters_reached_sixty, Data.num_characters_consumed, Data.character_inventory.Count));
    }

    [Fact]
    public void Only_distinct_monsters_of_the_bag_pay()
    {
        var (warrior, mage, gone) = (Give(WARRIOR, 19), Give(MAGE), Give(MAGE));
        Data.character_inventory.Remove(gone);

        foreach (CharacterInstance[] payment in new[] { [mage, mage], [mage, warrior], [mage, gone], new[] { mage } })
            profile.LevelUpCharacter(warrior.id, payment);

        Assert.Equal((19, 2), (warrior.level, Data.character_inventory.Count));
        profile.LevelUpCharacter(warrior.id, [mage, Give(MAGE)]);
        Assert.Equal((20, 1), (warrior.level, Data.character_inventory.Count));
    }

    [Fact]
    public void Traits_are_levelled_with_monsters_that_fit()
    {
        var warrior = Give(WARRIOR, 1, TraitID.RAGE);
        var rage = warrior.traits[0];
        var mage = Give(MAGE);

        Assert.True(rage.CanLevel(profile, warrior));
        profile.AugmentTrait(warrior.id, rage, [mage]);
        Assert.Equal((2, 1, 1), (rage.level, Data.num_trait_level_events, Data.character_inventory.Count));
        Assert.Throws<InvalidOperationException>(() => profile.AugmentTrait(warrior.id, rage, [mage, warrior]));
        Assert.Equal(2, rage.level);

        rage.level = 3;
        Give(MAGE);
        Assert.False(rage.CanLevel(profile, warrior));
        Give(MAGE, 1, TraitID.RAGE);
        Assert.True(rage.CanLevel(profile, warrior));
    }

    [Fact]
    public void A_donor_is_used_up_or_lives_on_without_the_trait()
    {
        var (warrior, first, second) = (Give(WARRIOR), Give(MAGE, 1, TraitID.RAGE), Give(MAGE, 1, TraitID.SLIME));

        profile.LearnTrait(warrior.id, first, first.traits[0], do_consume: true);
        profile.LearnTrait(warrior.id, second, second.traits[0], do_consume: false);

        Assert.Equal([TraitID.RAGE, TraitID.SLIME], warrior.traits.Select(trait => trait.trait_id));
        Assert.Equal([warrior, second], Data.character_inventory);
        Assert.Empty(second.traits);
    }
}
