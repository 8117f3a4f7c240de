/*
 * Puts a weak team into the third dimension, lets it lose and buys its way back one dimension at a
 * time. The furthest map has to be set before the respawn, which then brings the team to that
 * dimension's home. Depths count from 0, so IsAtHomeOf(2) means the third.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Three weak monsters in the third dimension: its first fight is the weakest that they can meet, and they lose it.</summary>
public sealed class WormholeRoad : Road
{
    private static bool IsAtHomeOf(int depth) => HasParty && Map.idx.IsHome() && Map.idx.depth_idx == depth;

    [Fact]
    public void Whoever_wins_no_fight_any_more_can_go_back()
    {
        Play();
        Uncover();
        Profile.data.furthest_map_reached_idx = Profile.data.mono_furthest_map_reached_idx = new(2, 0, WorldID.REGULAR);
        while (Profile.data.character_inventory.Count < VostleProfileModel.monsters_for_shop) Catch();
        Profile.data.gems = 1000;
        Scene.DespawnAndRespawnAtHome();
        Reach("at home in the third dimension", static () => IsAtHomeOf(2), 20);

        Press(Scene.fast_travel_ui.first_map_button);
        Reach("the team has fallen", static () => Scene.GetPlayerParty()?.GetIsDead() == true, 120);
        Reach("at home again", static () => IsAtHomeOf(2), 20);
        // Runs for depth 1 and then for 0, which the stations call dimension 2 and dimension 1.
        for (int depth = 1; depth >= 0; depth--)
        {
            Press(Objects.Find<MainNav>()!.shop_button);
            Assert.True(host.RunUntil(static () => !Wipe.IsAny, 5));
            var shop = Objects.Find<ShopOverlay>()!;
            Press(shop.tabs.tabs[shop.tabs.pages.FindIndex(static page => page.Name == "potions_page")], 1);
            var way_back = Objects.FindAll<WormholeProductListItem>()[^1].buy_button.Get<QVButton>()!;
            Press(way_back);
            Press(way_back);
            Reach($"dimension {depth + 1}", () => IsAtHomeOf(depth), 20);
        }
        // The 1000 gems given at the start cover exactly the two trips, so a charge too many or
        // too few would show here.
        Assert.Equal(0, Profile.data.gems);
    }
}
