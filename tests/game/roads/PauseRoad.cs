using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody who stops a hard fight to think, read and drink.</summary>
public sealed class PauseRoad : Road
{
    private static TravelModifierControls Controls => Scene.travel_modifier_controls;

    private static bool IsPaused => Pauser.instance.IsPaused();

    private static PartyMembersListItem FirstColumn => Objects.Find<PartyMembersListItem>()!;

    private static WorldParty Party => Scene.GetPlayerParty()!;

    private static List<CharacterInstance> Standing => [.. Party.members.Select(static member => member.instance)];

    private static MainNav Navigation => Objects.Find<MainNav>()!;

    /// <summary>On the third map, before an enemy, with one who has fallen and an item of each kind.</summary>
    private void PauseInAFight(int width, int height)
    {
        PlayAtHome();
        host.Resize(width, height);
        host.Run(1);
        Play(3);
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 17, WorldID.REGULAR);
        Profile.AddGold(100_000, SourcesAndSinks.NONE);
        Profile.data.gems = 1000;
        Profile.data.furthest_map_reached_idx = Profile.data.mono_furthest_map_reached_idx = new(0, 20, WorldID.REGULAR);
        OpenSecondParty();
        Catch();
        foreach (var member in Party.members) member.instance.traits.Add(new(TraitDefStore.Get(TraitID.FOCUS), 1));
        Profile.data.item_inventory.Clear();
        foreach (var item in (ItemType[])[ItemType.MEDIUM_ATK_POTION, ItemType.LESSER_ATTACK_SCROLL, ItemType.REVIVE]) Profile.AddItemToInventory(new(item), ItemSourcesAndSinks.DROP);
        Scene.world_generator.TransitionToChunkIdx(new(0, 2, WorldID.REGULAR), 1, null, null, null);
        Assert.True(host.RunUntil(static () => !Scene.world_generator.IsTransitioning(), 10));
        Party.members[^1].TakeDamage(new(1e9f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, null);
        host.Run(1);
        Pause();
    }

    private void Pause()
    {
        Station("before");
        Press(Controls.pause_toggle.Get<QVButton>()!);
        Assert.True(IsPaused);
    }

    /// <summary>The others keep their places under the finger.</summary>
    private void Use(int item) => Press(Objects.Find<QuickSlots>()!.item_list.container.Children[item].Get<QVButton>()!);

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1366, 768)]
    public void Below_the_stopped_world_everything_answers(int width, int height)
    {
        title = $"Pause {width}";
        PauseInAFight(width, height);
        Listen();
        Station("paused");
        var enemies = Scene.world.characters.Where(static one => one.allegiance == CharacterAllegiance.MONSTER).ToList();
        double GetHealth() => enemies.Sum(static enemy => (double)enemy.instance.hp);
        double health = GetHealth();
        int standing = Standing.Count;

        Use(0);
        Station("potion");
        Use(0);
        Station("scroll");
        Assert.True(GetHealth() < health);
        Use(0);
        Station("whom to revive");
        host.Tap(Objects.Find<Inventory>()!.grid.Shown[0]);
        host.Run(0.5f);
        Station("revived");
        Assert.Empty(Profile.data.item_inventory);

        host.Pointer = Input.Mouse;
        host.MovePointer(Ui.Centre(FirstColumn.trait_list.core_container.Owner));
        host.Run(1);
        Station("trait");
        Assert.NotNull(Objects.Find<Tooltip>());
        host.Pointer = finger;
        long level = FirstColumn.character.level;
        Press(FirstColumn.level_up_button.Get<QVButton>()!);
        Assert.Equal(level + 1, FirstColumn.character.level);
        Press(FirstColumn.item_button);
        Station("monster");
        Assert.NotNull(Objects.Find<CharacterInfo>());

        foreach (var button in (QVButton[])[Navigation.inventory_button, Navigation.quests_button, Navigation.buildings_button, Navigation.ads_button!, Navigation.settings_button, Navigation.shop_button])
        {
            Press(button, 2);
            Station(button.Owner.Name);
            Assert.True(Objects.Find<PartyMembersList>() == null || Objects.Find<ShopCanvas>() != null, button.Owner.Name);
            host.Key(Key.Escape);
            host.Run(2);
            Assert.True(Objects.Find<PartyMembersList>() != null && Objects.Find<ShopCanvas>() == null && IsPaused, button.Owner.Name);
        }
        var order = Profile.GetParty(0).members.ToList();
        var last = Objects.FindAll<PartyMembersListItem>().MaxBy(static column => column.Owner.WorldPosition.X)!;
        host.Drag(Ui.Centre(FirstColumn.Owner), Ui.Centre(last.Owner));
        host.Run(1);
        Assert.NotEqual(order, Profile.GetParty(0).members);
        Assert.Equal(0, Clock.Scale);
        Station("still paused");

        host.Key(Key.Escape);
        host.Frame();
        Assert.False(IsPaused);
        Station("goes on");
        host.Run(1);
        Station("one second later");
        Assert.Equal(standing + 1, Standing.Count);
        Assert.Null(Objects.Find<OverlayHighlighter>());
    }

    /// <summary>They stop the game, too, and must not end the player's own pause.</summary>
    [Fact]
    public void A_show_and_a_new_monster_leave_the_pause_as_it_was()
    {
        PauseInAFight(540, 960);
        Press(Navigation.ads_button!);
        Press(Objects.Find<AdBoostableView>()!.watch_button);
        Reach("a show", static () => Objects.Find<PuppetShow>() != null, 5);
        host.Run(8);
        host.Key(Key.Escape);
        Reach("after the show", static () => Objects.Find<PuppetShow>() == null, 5);
        Assert.True(IsPaused);

        Press(Navigation.shop_button);
        Reach("the shop", static () => !Wipe.IsAny, 5);
        Objects.Find<ShopOverlay>()!.GoToCharacters();
        host.Run(1);
        Press(Objects.FindAll<ShopButton>().Find(static button => button.product?.Id == VostleProductID.creature_box_low)!.Get<QVButton>()!);
        Reach("a new monster", static () => Objects.Find<RerollableDropItem>() is { keep_button.IsInteractable: true } card && !Tweens.IsAnimating(card.panel.Owner), 5);
        Press(Objects.Find<RerollableDropItem>()!.keep_button, 2);
        Press(Objects.Find<ShopOverlay>()!.close_button);
        Reach("back from the shop", static () => !Wipe.IsAny && Objects.Find<ShopCanvas>() == null, 5);
        Assert.True(IsPaused);
        Press(Controls.pause_toggle.Get<QVButton>()!);
        Assert.Equal(1, Clock.Scale);
    }

    /// <summary>Under a stopped clock the team would never arrive.</summary>
    [Fact]
    public void Whatever_needs_time_ends_the_pause()
    {
        PauseInAFight(540, 960);
        (string, Action, Func<bool>)[] deeds =
        [
            ("another team", SendSecondTeam, static () => Profile.data.active_party_id == PartyID.PARTY_1),
            ("home", GoHome, static () => Scene.world.GetCurrentChunk()!.idx.IsHome()),
        ];
        foreach (var (name, act, is_done) in deeds)
        {
            if (!IsPaused) Pause();
            act();
            Assert.False(IsPaused, name);
            Reach(name, () => is_done() && HasParty, 10);
            Assert.Equal((1, true), (Clock.Scale, Controls.pause_toggle.isOn));
            host.Run(1);
        }
    }

    [Fact]
    public void A_time_warp_is_paid_in_the_pause()
    {
        PauseInAFight(540, 960);
        long gold = Profile.data.gold;
        BuyWarp();
        Reach("a time warp", static () => Objects.Find<OfflineProgressDialog>() != null, 1);
        Assert.True(IsPaused && Profile.data.gold > gold);
        Press(Navigation.party_button);
        Assert.True(IsPaused);
    }

    private void SendSecondTeam()
    {
        var team = Objects.Find<PartyMembersList>()!;
        Press(team.tab_buttons[1]);
        Press(team.party_switch_button);
    }

    private void BuyWarp()
    {
        Profile.SetTutorialProgress("warps", 1);
        Objects.Find<QVIAPCatalogHost>()!.GetProductByID("warp_small")!.Buy(null);
        host.Frame();
    }

    private void GoHome()
    {
        // The time away reminds of its offer first.
        for (int i = 0; i < 2; i++) Press(Navigation.party_button);
        Press(FirstColumn.item_button);
        var swap = Objects.Find<CharacterInfo>()!.replace_button.Get<QVButton>()!;
        Press(swap);
        Press(swap);
    }

    /// <summary>There is still time to look at who has won.</summary>
    [Fact]
    public void A_beaten_team_waits_until_the_pause_ends()
    {
        PauseInAFight(540, 960);
        Controls.Continue();
        Profile.GetParty(1).members.Clear();
        Fall();
        host.Run(0.2f);
        Pause();
        host.Run(5);
        Assert.True(IsPaused && !Scene.is_respawning);
        Controls.Continue();
        Reach("home", static () => Scene.world.GetCurrentChunk()!.idx.IsHome() && HasParty, 10);
    }
}
