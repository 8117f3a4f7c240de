/*
 * Checks that monster events change the shared character definitions while they run and take the
 * changes back afterwards. Cupid stands for the holidays and a dummy for the weekends. Since the
 * definitions are static, they keep their values when Start builds a new scene, and the second
 * test depends on that.
 */
using Vostle;

namespace Tests;

public sealed class MonsterEventTests : EventFixture
{
    private static CharacterDef Cupid => CharacterDefStore.Get(CharacterPersonality.CUPID);

    private static CharacterDef Dummy => CharacterDefStore.Get(CharacterPersonality.LESSER_DUMMY_EPIC);

    [Fact]
    public void Holiday_monsters_come_and_go_with_a_fortune()
    {
        var eve = Day(2026, 2, 13);
        Start(eve, eve);
        // At midnight sharp the holiday hasn't begun; one second later it has.
        Assert.Equal((-1, GoldDrop.AUTO), (Cupid.first_dimension, Cupid.gold_drop));
        Wait(1);
        Assert.Equal((0, GoldDrop.SPECIAL), (Cupid.first_dimension, Cupid.gold_drop));
        Wait(3 * 86400);
        host.Frame();
        // Only first_dimension goes back to -1 after the event; gold_drop stays SPECIAL.
        Assert.Equal((-1, GoldDrop.SPECIAL), (Cupid.first_dimension, Cupid.gold_drop));
    }

    /// <summary>The kinds outlive the scene, which is loaded anew when the window changes.</summary>
    [Fact]
    public void A_weekend_that_ends_while_the_scene_is_loaded_is_over()
    {
        var saturday = Day(2026, 1, 24).AddHours(3);
        Start(saturday, saturday);
        Assert.Equal((0, 5, 5, 5, 1m, GoldDrop.NONE), (Dummy.first_dimension, Dummy.@int, Dummy.str, Dummy.vit, Dummy.atk_spd, Dummy.gold_drop));
        Assert.Equal(-1, CharacterDefStore.Get(CharacterPersonality.LESSER_DUMMY_COMMON).first_dimension);
        Assert.StartsWith("dummy_daze_", Assert.Single(ads.promotion_ads).ad_id);
        // The new scene never saw the weekend start, so no end is reported to it; the values left
        // over must be cleared at its own start.
        Start(saturday.AddDays(2), saturday.AddDays(2));
        Assert.Equal((-1, 0, 0, 0, 0m), (Dummy.first_dimension, Dummy.@int, Dummy.str, Dummy.vit, Dummy.atk_spd));
    }

    [Fact]
    public void An_event_that_nobody_knows_is_a_mistake() => Assert.Throws<KeyNotFoundException>(() => MonsterEventDefStore.Get("new_year"));
}
