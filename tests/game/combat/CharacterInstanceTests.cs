/*
 * Tests the numbers and traits of a single monster: rolled stats, growth by level and fusion,
 * starting traits, prices, copying and readiness to fuse. New makes an instance directly, while
 * Give is used where the profile has to own it. Tests that depend on chance repeat the roll often
 * enough to meet the whole range. Prices depend on the MERCHANT level and stop at the largest long
 * instead of overflowing.
 */
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public class CharacterInstanceTests : ProfileFixture
{
    private static CharacterInstance New(CharacterPersonality personality, long level = 1) =>
        new(1, CharacterDefStore.Get(personality), is_clean: true, level, null);

    [Fact]
    public void Stats_vary_by_a_tenth_and_bosses_do_not()
    {
        // A tenth of 20 is 2, so the whole numbers from 18 to 22 must all turn up, both ends
        // included.
        var rolls = Enumerable.Range(0, 500).Select(_ => CharacterInstance.VaryInt(20, 0.1f)).ToHashSet();
        Assert.Equal([18, 19, 20, 21, 22], rolls.Order());
        var speeds = Enumerable.Range(0, 2000).Select(_ => CharacterInstance.VarySpd(1.5m, 0.1m)).ToHashSet();
        // A tenth of 1.5 is 0.15. From 1.35 to 1.65 in steps of 0.01 there are 31 values.
        Assert.Equal((31, 1.35m, 1.65m), (speeds.Count, speeds.Min(), speeds.Max()));

        var def = CharacterDefStore.Get(CYCLOPS);
        var boss = New(CYCLOPS);
        Assert.Equal((5 * def.vit, 5 * def.str, def.atk_spd), (boss.vit, boss.str, boss.atk_spd));
    }

    [Fact]
    public void Levels_and_fusion_multiply_the_stats_and_keep_the_share_of_health()
    {
        var centaur = New(CENTAUR);
        var def = centaur.def;
        // A fixed base takes the roll out of the sum. Nine levels above the first each add twice
        // def.str, and the 3 given to SetFusion multiplies it all: with a def.str of 10, 3 * (12 +
        // 180) is 576.
        centaur.base_str = 12;
        centaur.hp = centaur.max_hp / 2;
        centaur.SetFusion(1, 3);
        centaur.SetLevel(10);
        Assert.Equal(3 * (12 + 9 * def.str * 2), centaur.str);
        // Whole numbers round the share down, so it may end slightly under a half but not above
        // it.
        Assert.InRange((double)centaur.hp / centaur.max_hp, 0.49, 0.5);

        centaur.hp = 0;
        // A fallen monster must not come back to life by gaining a level.
        centaur.SetLevel(20);
        Assert.Equal(0, centaur.hp);
    }

    [Fact]
    public void Starting_traits_fit_the_class_and_come_from_different_families()
    {
        for (int i = 0; i < 300; i++)
        {
            var angel = new CharacterInstance(1, CharacterDefStore.Get(ANGEL), is_clean: false, 17, null);
            Assert.True(angel.traits.Count <= 6);
            Assert.All(angel.traits, trait => Assert.Equal(2, trait.level));
            Assert.All(angel.traits, trait => Assert.Contains(TraitDefStore.Get(trait.trait_id).@class, new[] { CharacterClass.NONE, angel.def.@class }));
            // The family is the part of the trait's name before the first underscore. The ability
            // counts too, so no starting trait may share its family.
            var families = angel.GetTraitsAndAbility().Select(trait => trait.trait_id.ToString().Split('_')[0]).ToList();
            Assert.Equal(families.Distinct().Count(), families.Count);
        }
    }

    [Fact]
    public void Special_monsters_carry_their_own_traits()
    {
        var def = CharacterSpecializationDefStore.Get(CharacterSpecialization.CYCLOPS_21);
        var cyclops = new CharacterInstance(1, def, 40);
        // At level 40 the traits have level 5, and at 17 in the test above level 2; both fit one
        // plus a tenth of the level, rounded down.
        Assert.Equal(def.traits.Select(id => (id, 5)), cyclops.traits.Select(trait => (trait.trait_id, trait.level)));
    }

    /// <summary>
    /// MERCHANT multiplies the price of 50 by 2.5 at level 4 and by 4 at level 9. The last case
    /// would exceed a long and stays at its maximum.
    /// </summary>
    [Theory]
    [InlineData(BAT, 1, 0, 20)]
    [InlineData(BAT, 3, 0, 50)]
    [InlineData(BAT, 3, 4, 125)]
    [InlineData(BAT, 3, 9, 200)]
    [InlineData(GREATER_DUMMY_EPIC, 1, 0, 1200000)]
    [InlineData(BAT, 200_000, 9, long.MaxValue)]
    public void Selling(CharacterPersonality personality, long level, int merchant, long price)
    {
        Build(BuildingID.MERCHANT, merchant);
        Assert.Equal(price, New(personality, level).GetSellPrice());
    }

    /// <summary>
    /// Each trait learned makes the next ten times dearer: two give 100,000 * 100. Nineteen would
    /// give 10 to the 24th, beyond a long, so the price stays at the maximum.
    /// </summary>
    [Theory]
    [InlineData(0, 100_000)]
    [InlineData(2, 10_000_000)]
    [InlineData(19, long.MaxValue)]
    public void Dummies_learn_for_gold_that_never_falls_again(int num_learned, long price)
    {
        var dummy = New(GREATER_DUMMY_RARE);
        dummy.num_traits_learned = num_learned;
        Assert.Equal(price, dummy.GetNextLearnPrice());
    }

    [Fact]
    public void A_copy_shares_no_traits()
    {
        var original = Give(BAT, 5, TraitID.RAGE);
        var copy = new CharacterInstance(original);
        copy.UnlearnTrait(copy.traits[0]);
        Assert.Single(original.traits);
        Assert.Equal((original.vit, original.level, original.atk_spd), (copy.vit, copy.level, copy.atk_spd));
    }

    [Fact]
    public void The_next_fusion_asks_for_the_lab_and_a_partner()
    {
        var manticore = Give(MANTICORE);
        // Lab and partner are both missing here, and the lab is reported first. Zero means ready,
        // -1 that no partner is there, and a positive number that the lab falls short: 1 without a
        // lab, 10 for fusion level 3.
        Assert.Equal(1, CharacterDataHelpers.CanFuse(profile, manticore));
        Build(BuildingID.SECRET_LAB, 1);
        Assert.Equal(-1, CharacterDataHelpers.CanFuse(profile, manticore));
        Give(MANTICORE);
        Assert.Equal(0, CharacterDataHelpers.CanFuse(profile, manticore));
        manticore.SetFusion(3, 8);
        Assert.Equal(10, CharacterDataHelpers.CanFuse(profile, manticore));
        Assert.Equal(-1, CharacterDataHelpers.CanFuse(profile, Give(BAT)));
    }
}
