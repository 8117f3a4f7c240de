/*
 * Moves the clock a year and five days ahead, starts many timed things there, then takes the year
 * back and looks for whatever still points to the wrong time. BeginEverything starts the timed
 * work, and FindAhead searches the written profile for numbers that look like times too far off.
 * Gold, monsters and saved hours are compared across the restart, and one more night away shows
 * that the game pays again.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

/// <summary>The computer's clock is a year ahead for an evening, and is then put right.</summary>
public sealed class WrongClockRoad : Road
{
    /// <summary>
    /// The first two are hours, for StartAgain, and the third is seconds, for the profile's times:
    /// 8760, 120 and 604,800.
    /// </summary>
    private const double year = 365 * 24, until_a_portal_opens = 5 * 24, longest_wait = 7 * 24 * 3600;
    private const float until_noted_as_present = 65;

    private static VostleProfileData Data => Profile.data;

    private static HashSet<long> Monsters => [.. Data.character_inventory.Select(static one => one.id)];

    [Fact]
    public void Nothing_is_lost_and_nothing_waits_for_the_wrong_day()
    {
        PlayAtHome();
        Uncover();
        Data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        Data.mono_furthest_map_reached_idx = new(1, 0, WorldID.REGULAR);
        foreach (var building in BuildingHelpers.building_ids) Build(building, 5);
        for (int i = 0; i < 12; i++) Catch().capture_time = QVTime.instance.NowSecs;
        for (int i = 0; i < 2; i++) Catch(CharacterPersonality.MANTICORE).capture_time = QVTime.instance.NowSecs;
        host.Run(until_noted_as_present);
        long gold = Data.gold;
        App.Quit();

        StartAgain(year + until_a_portal_opens);
        Reach("a year away", static () => Objects.Find<OfflineProgressDialog>() != null && !HasLoadingPicture, 20);
        // A year away has to pay something, but no more than twelve hours and a second would.
        Assert.InRange(Data.gold - gold, 1, Scene.offline_progress.GetOfflineGold(12 * 3600 + 1, 10));
        Press(Objects.Find<OfflineProgressDialog>()!.close_button, 1);
        Listen();
        host.Run(5);
        CloseOffers();
        Data.gems = 1000;
        BeginEverything();
        GiftTime.Use(new FiatPrice(5, "usd", null!));
        Assert.Equal(GiftTime.most_hours - 60, GiftTime.GetSavedHours());
        (gold, var monsters) = (Data.gold, Monsters);
        App.Quit();

        // Just the year is taken back, so the clock stands about five days after the first
        // evening, and not before it.
        StartAgain(-year);
        Play();
        Uncover();
        host.Run(until_noted_as_present);
        CloseOffers();
        Station("the right day");
        Assert.True(Data.gold >= gold && Monsters.IsSupersetOf(monsters));
        Assert.Equal(GiftTime.most_hours - 60, GiftTime.GetSavedHours());
        Assert.Empty(FindAhead(JsonNode.Parse(ProfileJson.Write(Data)), QVTime.instance.NowSecs + longest_wait));
        gold = Data.gold;
        host.Away(hours: 10);
        host.Run(1);
        Station("the next night is paid");
        Assert.True(Data.gold > gold);
        // Ten hours away give ten hours back: 60 below the most become 50 below.
        Assert.Equal(GiftTime.most_hours - 50, GiftTime.GetSavedHours());
    }

    /// <summary>Whatever takes its time, or comes once a day.</summary>
    private void BeginEverything()
    {
        Catch(CharacterPersonality.EAGLE).capture_time = QVTime.instance.NowSecs;
        var pair = Data.character_inventory.FindAll(static one => one.def.personality == CharacterPersonality.MANTICORE);
        Profile.StartFusion(pair[0], pair[1]);
        var alchemist = Scene.building_host.GetImpl<AlchemistImpl>(BuildingID.ALCHEMIST)!;
        // Three potions cover the next two calls, one for Transform and two for Condense.
        for (int i = 0; i < 3; i++) Profile.AddItemToInventory(new(ItemType.SMALL_HP_POTION), ItemSourcesAndSinks.DROP);
        Assert.NotNull(alchemist.Transform(Data.item_inventory[0]));
        Assert.NotNull(alchemist.Condense(Data.item_inventory[0], Data.item_inventory[1]));
        // Monsters in a party are left out, and the slice throws when fewer than eight toads
        // remain.
        Assert.NotNull(alchemist.Rarify(Data.character_inventory.FindAll(static one => one.def.personality == CharacterPersonality.TOAD && !Profile.IsInAnyParty(one.id))[..8]));
        Press(Objects.Find<MainNav>()!.ads_button!);
        foreach (var boost in Objects.FindAll<AdBoostableView>()) Press(boost.skip_button);
        Station("boosts");
        Press(Objects.Find<MainNav>()!.party_button);
        // The first tap brings out its words.
        for (int taps = 0; taps < 2 && Objects.Find<AetherEntryScene>() == null; taps++) Press(Objects.Find<AetherPortal>()!.button);
        Press(Objects.Find<AetherEntryScene>()!.enter_button);
        Reach("through a portal of another year", static () => HasParty && !Scene.world_generator.IsTransitioning() && !Map.idx.IsHome(), 10);
    }

    /// <summary>
    /// Walks objects and arrays down to single numbers and returns, for each one above latest by
    /// less than a tenth, its path and the days it lies beyond. The upper bound leaves out large
    /// numbers that are no times: with latest at 1,000,000, 1,050,000 is reported and 1,200,000 is
    /// not. A year is 31,536,000 seconds, so it fits into that tenth once latest is above some 315
    /// million. Null and text yield nothing.
    /// </summary>
    private static IEnumerable<string> FindAhead(JsonNode? node, double latest) => node switch
    {
        JsonObject record => record.SelectMany(pair => FindAhead(pair.Value, latest)),
        JsonArray list => list.SelectMany(one => FindAhead(one, latest)),
        JsonValue value when value.TryGetValue(out double time) && time > latest && time < latest * 1.1 => [string.Create(CultureInfo.InvariantCulture, $"{node.GetPath()} {(time - latest) / 86400:0}")],
        _ => [],
    };
}
