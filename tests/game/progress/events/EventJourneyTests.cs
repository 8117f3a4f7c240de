/*
 * Plays whole visits to the Aether in the real scene: waiting for a portal, paying the way in,
 * winning maps and coming home. EnterPortal and Beat do what the player's hands would do and let
 * the scene settle, so the tests can read Map and Data right after them. Time is moved with
 * host.Away to reach an event or to outlast it. One test puts its own short event on the schedule
 * instead, and the last one follows the first accursed map.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Through the portal and back, as a player goes.</summary>
public sealed class EventJourneyTests : JourneyStage
{
    private static VostleProfileData Data => Profile.data;

    private void EnterPortal()
    {
        Scene.work_area.GoToPartyScene();
        // The icon appears only some frames after the party scene is called, so it is waited for,
        // for up to 5 seconds.
        Assert.True(host.RunUntil(static () => Objects.Find<AetherPortal>() != null, 5));
        Objects.Find<AetherPortal>()!.button.Press();
        host.Run(1);
        var enter = Objects.Find<AetherEntryScene>()!.enter_button;
        // The first press only asks for gems.
        if (Data.num_aether_keys < 1) enter.Press();
        enter.Press();
        host.Run(0.1f);
        Settle();
    }

    private void Beat()
    {
        PassTheEnd();
        host.Run(0.1f);
        Settle();
    }

    /// <summary>
    /// The rows lie 35, 28 and 28 days apart, each step reaching the next world in turn.
    /// </summary>
    [Theory]
    [InlineData(5, WorldID.DARK_CARNIVAL, CharacterPersonality.JACK_IN_THE_BOX)]
    [InlineData(40, WorldID.DREAMWORLD_II, CharacterPersonality.PHOENIX_FEATHER)]
    [InlineData(68, WorldID.BIZARRO_WORLD, CharacterPersonality.TACOCAT)]
    [InlineData(96, WorldID.PIRATES_COVE, CharacterPersonality.POOCHIE)]
    public void Its_boss_joins_and_whoever_is_there_when_the_portal_closes_goes_on(int days, WorldID world, CharacterPersonality boss)
    {
        Data.furthest_outpost_reached_idx = At(5);
        host.Away(hours: days * 24);
        host.Run(1);
        (Data.gems, Data.tickets) = (15, 0);
        EnterPortal();
        // The first visit leaves no key and all 15 gems; the second, further down, costs the 15
        // gems.
        Assert.Equal((new(0, 0, world), 0, 15), (Map.idx, Data.num_aether_keys, Data.gems));

        // The last map of depth 0, where beating the boss leads home and opens depth 1.
        Travel(new(0, WorldSegmentDefStores.Get(world)!.GetWorldLength(0) - 1, world));
        Beat();
        Assert.Equal((At(0), 10), (Map.idx, Data.tickets));
        Assert.Single(Data.character_inventory, monster => monster.def.personality == boss);

        EnterPortal();
        Assert.Equal((new(1, 0, world), 0), (Map.idx, Data.gems));
        // Eight days outlast a portal's week, so the event is gone while the player still stands
        // on its map.
        host.Away(hours: 8 * 24);
        host.Run(1);
        Assert.Equal((null, new(1, 0, world)), (VostleUtil.GetAetherEventHost()!.GetCurrentEvent(), Map.idx));
        Beat();
        // Each map at the start of depth 1 brings 3 tickets: 10 + 3 = 13, then 16.
        Assert.Equal((new(1, 1, world), 13), (Map.idx, Data.tickets));
        Beat();
        Assert.Equal((new(1, 2, world), new(1, 2, world), 16), (Map.idx, Data.furthest_aether_map_reached_idx, Data.tickets));
    }

    [Fact]
    public void A_portal_that_has_closed_leads_nowhere()
    {
        var portals = VostleUtil.GetAetherEventHost()!;
        Assert.True(host.RunUntil(static () => QVTime.instance.NetworkNowSecs > 0, 5));
        portals.ScheduleEvent("dark_carnival", Clock.Utc.AddDays(-1), Clock.Utc.AddSeconds(3));
        // Makes the scheduler look at once; its next regular look might come after the three
        // seconds are over.
        portals.event_scheduler.time_until_next_step = 0;
        Assert.True(host.RunUntil(static () => Objects.Find<AetherPortal>() != null, 5));
        var icon = Objects.Find<AetherPortal>()!;
        Assert.True(host.RunUntil(() => portals.GetCurrentEvent() == null, 5));
        // The icon outlives the event for a while. It is pressed in each frame until it is gone,
        // and no press may open the entry scene.
        while (icon.Exists())
        {
            icon.button.Press();
            host.Frame();
        }
        Assert.Null(Objects.Find<AetherEntryScene>());
    }

    /// <summary>One of its three kinds waits on the very first accursed map, and is captured there.</summary>
    [Fact]
    public void The_first_accursed_map_brings_home_an_accursed_monster()
    {
        Data.furthest_outpost_reached_idx = At(5);
        host.Away(hours: 22 * 24);
        host.Run(1);
        // Distance 7 lies beyond the outpost at 5, where a first accursed map is certain, so no
        // luck has to be steered.
        Travel(At(7));
        Assert.True(Map.IsAccursed());
        Assert.True(host.RunUntil(static () => Data.accursed_event_state.has_been_onboarded, 60));
        Assert.Contains(Data.character_inventory, static monster => monster.def.tribe == CharacterTribe.ACCURSED);
    }
}
