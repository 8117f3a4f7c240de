using Engine;
using Vostle;

namespace Tests;

public sealed class LessonTests() : LessonFixture(is_new: false)
{
    private static readonly string[] troubles = ["nothing", "back key", "restless fingers", "away", "other screen", "defeat", "killed"];

    /// <summary>What brings each of them up.</summary>
    private static readonly Dictionary<string, Action> occasions = new()
    {
        ["return_home"] = static () => CatchUpTo(7),
        ["natural_drops"] = static () => Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null), CharacterSourcesAndSinks.DROP, true),
        ["consumption"] = static () => Profile.data.character_inventory[0].SetLevel(9),
        ["outposts"] = static () => Travel(0, 5),
        ["bosses"] = static () => Travel(0, Find("_BOSS")),
        ["CITY"] = static () => Travel(0, Find("CITY")),
        ["SWAMP"] = static () => Travel(0, Find("SWAMP")),
        ["UNDERWORLD"] = static () => Travel(0, Find("UNDERWORLD")),
        ["items"] = static () => Profile.AddItemToInventory(new(ItemType.SMALL_HP_POTION), ItemSourcesAndSinks.DROP),
        ["rarity_boost"] = static () =>
        {
            Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
            Travel(0, 7);
        },
        ["selling"] = static () => Build(BuildingID.MERCHANT),
        ["locking"] = static () => Profile.data.character_inventory[0].is_locked = true,
        ["offline_progress"] = static () => Scene.work_area.GoToOfflineProgress(3600, 100, []),
        ["prestige"] = static () => Profile.data.furthest_map_reached_idx = new(1, 0, WorldID.REGULAR),
        ["tower"] = static () => Profile.data.mono_furthest_map_reached_idx = new(0, 49, WorldID.REGULAR),
        ["travel_options"] = static () => Claim(5),
        ["buildings"] = static () => Claim(12),
        ["ad_boosts"] = static () => Scene.work_area.GoToAdsScene(),
        ["fusion"] = static () =>
        {
            Build(BuildingID.SECRET_LAB);
            Profile.data.fusion_fodder = Catch(CharacterPersonality.GRIFFIN);
            Profile.data.fusion_target_id = Catch(CharacterPersonality.GRIFFIN).id;
            Profile.data.fusion_complete_time = Profile.GetWarpedTime() + Util.seconds_per_day;
            Scene.work_area.GoToBuildingsScene();
        },
        ["warps"] = static () =>
        {
            CatchUpTo(5);
            Profile.data.has_tapped_warp_ad = true;
            Objects.Find<ShopOverlayLauncher>()!.Launch("magic", "");
        },
        ["aether"] = static () =>
        {
            Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
            VostleUtil.GetAetherEventHost()!.ScheduleEvent("pirates_cove", Clock.Utc.AddMinutes(-1), Clock.Utc.AddDays(4));
        },
        ["accursed"] = static () =>
        {
            CatchUpTo(6);
            Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
            VostleUtil.GetAccursedEventHost()!.ScheduleEvent(Clock.Utc.AddMinutes(-1), Clock.Utc.AddDays(4));
            // By then the network's time is known.
            Tweens.Later(150, static () => Travel(0, 7)).Bind(Scene);
        },
    };

    public static TheoryData<string, string> Cases => [.. from lesson in occasions.Keys from trouble in troubles select (lesson, trouble)];

    [Theory]
    [MemberData(nameof(Cases))]
    public void Each_is_told_in_the_end_and_holds_nothing_back(string lesson, string trouble)
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(pair => pair.Key == lesson);
        PlayAtHome(captures_join: true);
        Uncover();
        occasions[lesson]();
        Learn(trouble, () => Profile.GetTutorialProgress(lesson) > 0, 3000, occasions[lesson]);
    }

    /// <summary>The lesson means one of them, and its hand shows the same one.</summary>
    [Fact]
    public void A_team_with_two_toads_is_put_in_order_as_the_hand_shows()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "return_home");
        PlayAtHome(captures_join: true);
        Uncover();
        var team = Profile.GetParty(0);
        team.members.Clear();
        foreach (var kind in (CharacterPersonality[])[CharacterPersonality.WARRIOR, CharacterPersonality.MAGE, CharacterPersonality.TOAD, CharacterPersonality.EAGLE, CharacterPersonality.TOAD])
            team.AddMember(Catch(kind).id, team.members.Count);
        Learn("nothing", static () => Profile.GetTutorialProgress("return_home") > 0, 300);
    }

    [Fact]
    public void Who_looks_on_without_a_touch_has_time_to_answer()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "tower");
        PlayAtHome(captures_join: true);
        Uncover();
        host.Tap(new System.Numerics.Vector2(5, 300));
        host.Run(170);
        occasions["tower"]();
        Assert.True(host.RunUntil(static () => Newcomer.Asked.Contains("the Tower"), 5));
        host.Run(50);
        Assert.Contains("the Tower", Newcomer.Asked);
    }

    [Fact]
    public void The_great_secret_waits_for_somebody_who_hears_it()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "prestige");
        PlayAtHome(captures_join: true);
        host.Run(200);
        occasions["prestige"]();
        host.Run(60);
        Assert.Equal(("", -1), (Newcomer.Asked, Profile.GetTutorialProgress("prestige")));
        host.Tap(new System.Numerics.Vector2(5, 300));
        Assert.True(host.RunUntil(static () => Newcomer.Asked == "You fool!!!", 5));
    }

    [Fact]
    public void A_team_that_crosses_the_border_alone_earns_for_time_away_and_its_player_hears_of_it_later()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "rarity_boost");
        PlayAtHome(captures_join: true);
        CatchUpTo(5);
        Uncover();
        host.Run(200);
        occasions["rarity_boost"]();
        Assert.True(host.RunUntil(static () => Scene.offline_progress.HasUnlockedOfflineProgress(), 60));
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        Assert.Equal("", Newcomer.Asked);
        // Nobody is told behind a portal.
        Assert.True(host.RunUntil(static () => !Scene.world_generator.IsTransitioning(), 10));
        Scene.world_generator.TransitionToChunkIdx(new(0, 7, WorldID.PIRATES_COVE), 1, null, null, null);
        Assert.True(host.RunUntil(static () => HasParty && Scene.world.GetCurrentChunk()!.idx.world_id == WorldID.PIRATES_COVE, 10));
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        host.Tap(new System.Numerics.Vector2(5, 300));
        host.Run(10);
        Assert.Equal("", Newcomer.Asked);
        Travel(0, 7);
        Assert.True(host.RunUntil(static () => HasParty && Scene.world.GetCurrentChunk()!.idx.world_id == WorldID.REGULAR, 10));
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        Assert.True(host.RunUntil(static () => Newcomer.Asked.StartsWith("You've reached the Ulterbrink", StringComparison.Ordinal), 60));
    }

    /// <summary>What shows that it is no news any more.</summary>
    private static readonly Dictionary<string, Action<VostleProfileData>> deeds = new()
    {
        ["natural_drops"] = static data => data.num_characters_sold = 1,
        ["consumption"] = static data => data.num_characters_consumed = 1,
        ["bosses"] = static data => data.num_bosses_killed = 1,
        ["outposts"] = static data => data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR),
        ["items"] = static data => data.num_items_used = 1,
    };

    public static TheoryData<string> Deeds => [.. deeds.Keys];

    [Theory]
    [MemberData(nameof(Deeds))]
    public void Nobody_is_told_what_he_has_long_done(string lesson)
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(pair => pair.Key == lesson);
        PlayAtHome(captures_join: true);
        Uncover();
        deeds[lesson](Profile.data);
        occasions[lesson]();
        string said = "";
        Assert.True(host.RunUntil(() => (said += Newcomer.Asked) != "" || Profile.GetTutorialProgress(lesson) > 0, 60));
        Assert.Equal("", said);
    }

    [Fact]
    public void The_border_is_explained_when_no_banner_lies_on_its_marker()
    {
        host.Frame();
        Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key == "rarity_boost");
        PlayAtHome(captures_join: true);
        Uncover();
        Scene.notifications.Queue(new("QUEST COMPLETE", "Travel across 10 maps", CharacterPersonality.RAT));
        Scene.notifications.Queue(new("QUEST COMPLETE", "Travel across 20 maps", CharacterPersonality.RAT));
        occasions["rarity_boost"]();
        Assert.True(host.RunUntil(static () => HasParty && Scene.world.GetCurrentChunk()!.idx.distance_idx == 7, 10));
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        Assert.True(host.RunUntil(static () => Newcomer.Asked.StartsWith("You've reached the Ulterbrink", StringComparison.Ordinal), 30));
        Assert.Null(Objects.Find<Notification>());
    }

    private static void CatchUpTo(int count)
    {
        while (Profile.data.character_inventory.Count < count) Catch(CharacterPersonality.ELEPHANT);
    }

    private static void Travel(int depth, int distance) => Scene.world_generator.TransitionToChunkIdx(new(depth, distance, WorldID.REGULAR), 1, null, null, null);

    private static void Claim(int outpost)
    {
        Profile.data.furthest_outpost_reached_idx = new(0, outpost, WorldID.REGULAR);
        Profile.data.furthest_map_reached_idx = Profile.data.mono_furthest_map_reached_idx = new(0, outpost + 2, WorldID.REGULAR);
    }

    private static int Find(string biome)
    {
        var maps = WorldSegmentDefStores.Get(WorldID.REGULAR)!;
        return Enumerable.Range(1, maps.GetWorldLength(0)).First(i => maps.GetSegmentDefForIdx(new(0, i, WorldID.REGULAR))!.chunks[0].biome.ToString().Contains(biome));
    }
}
