using Engine;
using Vostle;

namespace Tests;

public sealed class LessonTests() : LessonFixture(is_new: false)
{
    private static readonly string[] troubles = ["nothing", "back key", "restless fingers", "away", "other screen", "defeat", "killed"];

    /// <summary>What brings each of them up.</summary>
    private static readonly Dictionary<string, Action> occasions = new()
    {
        ["return_home"] = static () =>
        {
            CatchUpTo(5);
            Profile.data.character_inventory.RemoveAll(static one => !Profile.GetParty(0).members.Contains(one.id));
        },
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

    /// <summary>The lesson means one of them, and its hand shows the same one. In the end it pays what it says.</summary>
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
        Profile.data.character_inventory.RemoveAll(one => !team.members.Contains(one.id));
        var paid = new List<long>();
        Profile.on_change_gold += (amount, _, source) =>
        {
            if (source == SourcesAndSinks.TUTORIAL) paid.Add(amount);
        };
        Learn("nothing", static () => Profile.GetTutorialProgress("return_home") > 0, 300);
        Assert.Equal([1000], paid);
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
