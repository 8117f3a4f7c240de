/*
 * Brings the game into situations in which much is written on the screen and takes a picture of
 * each, while a few asserts check what can be counted. GrowTeam and Travel replace hours of play:
 * one fills the team and raises its level, the other jumps to a map and returns when the party
 * stands there. The pauses between the stops matter, as they let signs appear or fade before the
 * next picture.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>What is written over the world and on its screens stands where it can be read, and covers nobody.</summary>
public sealed class SignsRoad : Road
{
    private const int first_boss = 17;

    /// <summary>
    /// The room in the party is checked before Catch, so a kind that no longer fits is not caught
    /// at all. The level goes to every monster in the inventory, not just to the new ones.
    /// </summary>
    private void GrowTeam(long level, params CharacterPersonality[] kinds)
    {
        foreach (var kind in kinds)
            if (Profile.GetParty(0).members.Count < PartyInstance.max_members) Profile.GetParty(0).AddMember(Catch(kind).id, -1);
        foreach (var one in Profile.data.character_inventory) one.SetLevel(level);
    }

    private void Travel(int distance)
    {
        Scene.world_generator.TransitionToChunkIdx(new(0, distance, WorldID.REGULAR), 1, null, null, null);
        // The index alone may change before the trip is over, so the party and the end of the
        // transition are waited for too.
        Assert.True(host.RunUntil(() => HasParty && !Scene.world_generator.IsTransitioning() && Map.idx.distance_idx == distance, 10));
    }

    [Fact]
    public void On_the_way_to_a_boss()
    {
        PlayAtHome();
        GrowTeam(70, CharacterPersonality.ELEPHANT, CharacterPersonality.ELDER);
        (Profile.data.furthest_map_reached_idx, Profile.data.furthest_outpost_reached_idx) = (new(0, 9, WorldID.REGULAR), new(0, 5, WorldID.REGULAR));
        host.Run(2);
        Station("home");
        Travel(2);
        host.Run(1);
        Station("normal odds");
        host.Run(8);
        Travel(7);
        host.Run(1);
        Station("better odds");
        // The eight seconds before this trip gave the earlier messages time to go; a second child
        // here would mean that two are shown at once.
        Assert.Single(Objects.Find<SystemMessages>()!.Owner.Children);
        host.Run(8);
        // 0.9 days are 21.6 hours, so the promotion is in its last day while the boss is shown.
        VostleUtil.GetCatalogHost()!.GetProductByID(VostleProductID.new_buyer_promo)!.SetEndDate(Clock.Utc.AddDays(0.9));
        Travel(first_boss);
        foreach (var potion in (ItemType[])[ItemType.MEGA_ATK_POTION, ItemType.LARGE_HOLY_AND_SPEED, ItemType.SMALL_HOLY_WATER])
        {
            Profile.AddItemToInventory(new(potion), ItemSourcesAndSinks.DROP);
            // The icon gets a moment to appear before it is tapped.
            host.Run(0.2f);
            host.Tap(Objects.FindAll<ItemIconlistItem>()[0].Owner);
        }
        Reach("the boss enters", static () => Objects.Find<Moments>()!.group.Alpha > 0, 30);
        host.Run(2.5f);
        Station("the boss is free to see");
        Map.parties[0].members[0].TakeDamage(new(1e9f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, Scene.GetPlayerParty()!.GetLeader());
        host.Run(0.5f);
        Station("he falls");
    }

    [Fact]
    public void Screens_that_explain_themselves()
    {
        PlayAtHome();
        GrowTeam(9, CharacterPersonality.BLACK_WIDOW, CharacterPersonality.ELDER);
        Profile.data.furthest_map_reached_idx = new(0, 9, WorldID.REGULAR);
        Uncover();
        Scene.work_area.GoToPartyScene();
        host.Run(0.5f);
        host.Tap(Objects.Find<PartyMembersList>()!.tab_buttons[1].Owner);
        host.Run(0.5f);
        Station("a locked team");

        var leader = Scene.GetPlayerParty()!.GetLeader()!.instance;
        Scene.work_area.GoToCharacterInfoScene(Catch(CharacterPersonality.ROKUROKUBI), PartyID.NONE, static () => { });
        host.Run(0.5f);
        Station("a monster");

        while (leader.GetLevelUpPrice().gold > 0) leader.SetLevel(leader.level + 1);
        // The loop above stops at the first level whose price holds no gold, so from here on the
        // price is paid in monsters.
        long level = leader.level;
        for (int i = 0; i < 6; i++) Catch(CharacterPersonality.TOAD, i == 0 ? 30 : 1);
        Scene.work_area.GoToCharacterInfoScene(leader, PartyID.PARTY_0, static () => { });
        host.Run(0.5f);
        Press(Objects.Find<CharacterLevelButton>()!.Get<QVButton>()!);
        var bag = Objects.Find<Inventory>()!;
        int count = leader.GetLevelUpPrice().quantity, before = Profile.data.character_inventory.Count;
        // Sorting copies the tiles before the first tap, so taps that rearrange the list don't
        // change which ones are chosen.
        foreach (var tile in Objects.FindAll<CharacterInventoryListItem>().OrderByDescending(static tile => tile.GetCharacterInstance().level).Take(count))
        {
            host.Tap(tile.Owner);
            host.Run(0.2f);
        }
        Station("monsters as the price");
        Press(bag.confirm_button);
        Assert.Equal((before - count, level + 1), (Profile.data.character_inventory.Count, leader.level));

        Scene.work_area.GoToOfflineProgress(72 * Util.seconds_per_hour, 3_650_000, []);
        host.Run(0.5f);
        Station("after a time warp");
        Scene.work_area.GoToSettingsScene();
        host.Run(0.5f);
        Press(Objects.Find<SettingsScene>()!.support_button);
        Station("help");
        Assert.Equal("Help", Objects.Find<PlayersGuideOverlay>()!.tabbed_interface.pages.Find(static page => page.IsLive)!.Name);
    }
}
