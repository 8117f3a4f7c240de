/*
 * Tests potions in a staged duel by reading health, damage and effects straight from the fighters.
 * Each test meets first, since potions act on the party that MeetWithItems places, and builds the
 * apothecary before using the potion whose strength it should change. Use activates a potion and
 * returns it with its reported success, and Pass then steps it by hand in quarter seconds. The
 * test of the descriptions alone needs no duel.
 */
using Vostle;

namespace Tests;

public sealed class PotionTests : ItemStage
{
    /// <summary>
    /// Everyone starts at 100 of 1000. The small potion adds 25% of the maximum and gives 350, the
    /// medium one 50% and gives 600. An apothecary of level 5 makes those 500 into 625, hence 725.
    /// Results of 1000 are the ceiling.
    /// </summary>
    [Theory]
    [InlineData(ItemType.SMALL_HP_POTION, 0, 350)]
    [InlineData(ItemType.MEDIUM_HP_POTION, 0, 600)]
    [InlineData(ItemType.MEDIUM_HP_POTION, 5, 725)]
    [InlineData(ItemType.MEDIUM_HP_POTION, 8, 1000)]
    [InlineData(ItemType.LARGE_HP_POTION, 0, 1000)]
    [InlineData(ItemType.MEGA_HP_POTION, 0, 1000)]
    public void Health_comes_back_to_everybody(ItemType type, int apothecary, long hp)
    {
        MeetWithItems();
        if (apothecary > 0) Build(BuildingID.APOTHECARY, apothecary);
        foreach (var member in ours.members) member.instance.hp = 100;
        Assert.True(Use(type).Success);
        Assert.Equal([hp, hp], ours.members.Select(member => member.instance.hp));
    }

    [Theory]
    [InlineData(ItemType.SMALL_HP_POTION, "The team recovers 25% of its HP.")]
    [InlineData(ItemType.SMALL_HOLY_AND_DEF, "The team is safe from harmful effects for 17s and takes 20% less damage for 17s.")]
    public void It_names_its_own_numbers_whatever_the_apothecary_makes_of_it(ItemType type, string text)
    {
        // The apothecary raises what a potion does, but the text has to keep the plain numbers,
        // here still 25%.
        Build(BuildingID.APOTHECARY, 8);
        Assert.Equal(text, ItemTypeHelpers.GetLocalizedDescription(type));
    }

    [Fact]
    public void Huge_monsters_are_healed_fully()
    {
        // This is beyond the range of int and finer than a float can resolve, so the result may
        // fall short by a thousandth.
        const long huge = 5_000_000_000_000;
        MeetWithItems(huge);
        Us.instance.hp = 1;
        Use(ItemType.MEGA_HP_POTION);
        Assert.InRange(Us.instance.hp, huge / 1000 * 999, huge);
    }

    [Fact]
    public void The_mega_potion_heals_ten_times_more()
    {
        MeetWithItems();
        var (potion, _) = Use(ItemType.MEGA_HP_POTION);
        int pulses = 0;
        for (int step = 0; step < 200 && !potion.IsDone(); step++)
        {
            // Health is put back before every step, so each pulse shows up as 100 + 250 = 350 and
            // is counted by itself. One pulse every 3 seconds for 30 seconds makes 10; the limit
            // of 200 steps, 50 seconds, only keeps a potion that never ends from hanging the test.
            Us.instance.hp = 100;
            Pass(0.25f, potion);
            if (Us.instance.hp == 350) pulses++;
        }
        Assert.Equal((10, true), (pulses, potion.IsDone()));
    }

    /// <summary>The apothecary counts once for all that run together.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(5, 5)]
    public void Two_attack_potions_multiply_and_each_ends_alone(int apothecary, float factor)
    {
        MeetWithItems();
        if (apothecary > 0) Build(BuildingID.APOTHECARY, apothecary);
        // Sends a blow of 100 through the damage filter without landing it. Results are compared
        // with the one taken before any potion, so other modifiers cancel out.
        float Strike() => Us.ApplyDamageFilter(Hit(100), Them.instance).amount;
        float plain = Strike();

        var (first, _) = Use(ItemType.LARGE_ATK_POTION);
        Pass(10, first);
        var (second, _) = Use(ItemType.LARGE_ATK_POTION);
        // Each potion doubles: 2 × 2 = 4. The apothecary's 1.25 enters once, giving 5 and not
        // 6.25.
        Assert.Equal(plain * factor, Strike(), 0.01f);
        // The first potion has now run its 30 seconds, while the second, begun 10 seconds later,
        // has 10 left and keeps its factor of 2.
        Pass(20, first, second);
        Assert.Equal((true, false), (first.IsDone(), second.IsDone()));
        Assert.Equal(plain * factor / 2, Strike(), 0.01f);
        Pass(10, second);
        Assert.Equal(plain, Strike(), 0.01f);
    }

    [Fact]
    public void Holy_water_frees_and_keeps_free()
    {
        MeetWithItems();
        Build(BuildingID.APOTHECARY, 6);
        // The stun comes before the potion, which therefore has to clear it as well as ward off
        // later ones.
        Us.AddEffect(new StunEffect(60, TraitID.NONE), null);
        var (potion, _) = Use(ItemType.MEGA_HOLY_WATER);
        Assert.Empty(Us.active_effects);
        Assert.Equal(43.75f, potion.GetTimeRemaining());

        // Stops one quarter-second step before the end, so the next stun is still refused and the
        // one after that step holds.
        Pass(43.5f, potion);
        Us.AddEffect(new StunEffect(60, TraitID.NONE), null);
        Assert.Empty(Us.active_effects);
        Pass(0.25f, potion);
        Us.AddEffect(new StunEffect(60, TraitID.NONE), null);
        Assert.Single(Us.active_effects);
    }

    /// <summary>The whole party returns; who isn't in it stays dead. The second effect comes only after a revival.</summary>
    [Fact]
    public void The_mega_revival_restores_the_party()
    {
        MeetWithItems();
        World.current_chunk!.idx = new(0, 2, WorldID.REGULAR);
        Assert.False(Use(ItemType.MEGA_REVIVE).Success);
        // Null means that the callback never came: with nobody to revive, the potion gives no
        // answer and its attack half does not start.
        Assert.Null(Use(ItemType.REVIVE_AND_ATK).Success);
        Assert.Empty(World.atk_multi.modifiers);

        // Owned but in no party, so it must still be dead at the end.
        var stranger = Make(kind, 500);
        VostleUtil.GetProfile().AddCharacterToInventory(stranger, CharacterSourcesAndSinks.DROP, true);
        stranger.hp = 0;
        var fallen = ours.members[1];
        fallen.TakeDamage(Sure(2000), false, false, null);
        host.Run(1);
        // The survivor is wounded too, which shows that the living are healed fully along with the
        // fallen.
        Us.instance.hp = 5;

        Assert.True(Use(ItemType.REVIVE_AND_ATK).Success);
        host.Run(1);
        Assert.Equal([1000L, 1000L], ours.members.Select(member => member.instance.hp));
        Assert.Equal(0, stranger.hp);
        Assert.Single(World.atk_multi.modifiers);
    }

    [Fact]
    public void The_potion_of_sharp_eyes_ends_for_everybody()
    {
        MeetWithItems();
        var potion = new CritChancePotion();
        potion.Activate(static _ => { });
        Assert.All(ours.members, static member => Assert.Equal(0.15f, member.float_cells["crit_chance"].GetValue(), 0.0001f));
        Pass(10, potion);
        Assert.True(potion.IsDone());
        // The value must return exactly to the base, without a tolerance, for each member.
        Assert.All(ours.members, static member => Assert.Equal(CharacterInstance.base_crit_chance, member.float_cells["crit_chance"].GetValue()));
    }
}
