/*
 * Tests the pause in the middle of a fight. StartAFight brings the party to the third map with
 * gold and one potion; each test then stops the game with the pause toggle and reads Clock.Scale,
 * which is 0 while stopped and 1 while running. One test presses other buttons and demands that
 * nothing changes, one leaves shop and pause with the back key, and one pauses on the way home.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody who stops a hard fight, tries everything, and goes on.</summary>
public sealed class PauseRoad : Road
{
    private static TravelModifierControls Controls => Scene.travel_modifier_controls;

    private static MainNav Navigation => Objects.Find<MainNav>()!;

    private static WorldParty Party => Scene.GetPlayerParty()!;

    /// <summary>On the third map, before an enemy, with something to drink and gold for levels.</summary>
    private void StartAFight(int width, int height)
    {
        PlayAtHome();
        host.Resize(width, height);
        host.Run(1);
        Play(3);
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 17, WorldID.REGULAR);
        Profile.AddGold(100_000, SourcesAndSinks.NONE);
        // The potion added next is then the only item: if a tap drank it during the pause, the
        // count would fall from 1 to 0.
        Profile.data.item_inventory.Clear();
        Profile.AddItemToInventory(new(ItemType.MEDIUM_ATK_POTION), ItemSourcesAndSinks.DROP);
        // Maps are counted from 0, so 2 is the third.
        Scene.world_generator.TransitionToChunkIdx(new(0, 2, WorldID.REGULAR), 1, null, null, null);
        Assert.True(host.RunUntil(static () => !Scene.world_generator.IsTransitioning(), 10));
        host.Run(1);
        Station("before");
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1366, 768)]
    public void Only_the_button_that_goes_on_answers(int width, int height)
    {
        title = $"Pause {width}";
        StartAFight(width, height);
        Press(Controls.pause_toggle.Get<QVButton>()!);
        Station("paused");
        Assert.Equal((0, "CONTINUE"), (Clock.Scale, Controls.pause_toggle_label.Text));

        // Gathers in one text what the taps could move: gold, items, map, the leader's place, the
        // open scene and the shop. One comparison covers them all, and a failure prints the whole
        // state.
        string Describe() => $"{Profile.data.gold} gold, {Profile.data.item_inventory.Count} items, on {Map.idx} at {Party.GetLeader()!.Owner.X}, {Objects.Find<FabSceneManager>()!.current_scene!.Owner.Name}, shop {Objects.Find<ShopCanvas>() != null}";
        string before = Describe();
        foreach (var button in (Component[])
            [
                Navigation.inventory_button, Navigation.quests_button, Navigation.buildings_button, Navigation.settings_button, Navigation.shop_button, Scene.fast_travel_ui.home_button,
                Controls.travel_mode_toggle, Objects.Find<PartyMembersListItem>()!.level_up_button, Objects.Find<QuickSlots>()!.item_list.container.Children[^1].Get<QVButton>()!,
            ])
        {
            // A second press is what some of them ask for.
            for (int i = 0; i < 2; i++)
            {
                host.Tap(button.Owner);
                host.Run(0.3f);
            }
            Assert.True(before == Describe(), $"{button.Owner.Name}: {Describe()}");
        }

        Press(Controls.pause_toggle.Get<QVButton>()!);
        Station("goes on");
        Assert.Equal((1, "PAUSE", null), (Clock.Scale, Controls.pause_toggle_label.Text, Objects.Find<OverlayHighlighter>()));
        // The same button that was dead during the pause has to work again.
        Press(Navigation.inventory_button);
        Assert.NotNull(Objects.Find<Inventory>());
    }

    /// <summary>SHOP was pressed first, and the shop has waited for the party to arrive.</summary>
    [Fact]
    public void The_back_key_closes_the_shop_before_it_ends_the_pause_behind_it()
    {
        StartAFight(540, 960);
        Press(Controls.pause_toggle.Get<QVButton>()!);
        // Launched directly, because the shop button doesn't answer during a pause.
        Scene.shop_overlay_launcher.Launch("", "");
        Reach("shop", static () => Objects.Find<ShopCanvas>() != null && !Wipe.IsAny, 3);
        host.Key(Key.Escape);
        Reach("pause", static () => Objects.Find<ShopCanvas>() == null && !Wipe.IsAny, 3);
        // The first key has closed only the shop, and the clock still stands. The second key is
        // the one that ends the pause.
        Assert.Equal(0, Clock.Scale);
        host.Key(Key.Escape);
        host.Run(0.5f);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void On_the_way_home_the_pause_ends_with_the_map()
    {
        StartAFight(540, 960);
        Press(Scene.fast_travel_ui.home_button, 0.1f);
        // Pressed a moment after the journey home has begun, so the pause falls into the journey.
        Press(Controls.pause_toggle.Get<QVButton>()!, 0.1f);
        Assert.Equal(0, Clock.Scale);
        Reach("home", static () => Map.idx.IsHome() && HasParty, 10);
        // The party arrives although the clock was stopped, and the arrival sets it going again.
        // The toggle must follow: isOn is true while the game runs.
        Assert.Equal((1, true), (Clock.Scale, Controls.pause_toggle.isOn));
    }
}
