using Engine;
using Vostle;

namespace Tests;

/// <summary>Whatever is opened again looks as it did the first time, also when it was closed before it had quite opened.</summary>
public sealed class OpenedAgainTests : HostFixture
{
    private const float rest = 2;
    /// <summary>Seconds after which an impatient player closes what is just opening.</summary>
    private static readonly float[] moments = [0, 0.05f, 0.15f, 0.3f, 0.5f];

    private static PlayScene Scene => VostleUtil.GetPlayScene()!;

    private static WorkArea Area => Scene.work_area;

    private static CharacterInstance Monster => VostleUtil.GetProfile().data.character_inventory[4];

    private static readonly Dictionary<string, Action> screens = new()
    {
        ["party"] = static () => Area.GoToPartyScene(),
        ["bag"] = static () => Area.GoToRegularInventoryScene(),
        ["selling"] = static () => Area.GoToMultiSellScene(null),
        ["vault"] = static () => Area.GoToVaultScene(null),
        ["monster"] = static () => Area.GoToCharacterInfoScene(Monster, PartyID.NONE, static () => { }),
        ["traits"] = static () => Area.GoToTraitSelectorScene([.. Monster.traits], Monster, static _ => { }, static () => { }),
        ["places"] = static () => Area.GoToPartySelectorScene(static (_, _) => { }, static () => { }),
        ["quests"] = static () => Area.GoToQuestsScene(),
        ["buildings"] = static () => Area.GoToBuildingsScene(),
        ["altar"] = static () => Area.GoToAltar(),
        ["lab"] = static () => Area.GoToSecretLab(null, null),
        ["gifts"] = static () => Area.GoToAdsScene(),
        ["settings"] = static () => Area.GoToSettingsScene(),
        ["tower"] = static () => Area.GoToTowerEntryScene(Objects.Find<FastTravelUI>()!.GetFastTraveler()),
        ["ascent"] = static () => Area.GoToAscentConsentScene(),
        ["rating"] = static () => Area.GoToRatingRequestScene(),
        ["transfer"] = static () => Area.GoToPlatformTransferScene(PlatformTransferMode.IN),
    };

    public static TheoryData<string> Screens => [.. screens.Keys];

    public OpenedAgainTests()
    {
        Game.Prepare();
        BenchMonsters.OpenGame();
        var data = VostleUtil.GetProfile().data;
        data.furthest_outpost_reached_idx = new(0, 59, WorldID.REGULAR);
        data.buildings = [.. Enum.GetValues<BuildingID>().Where(static id => id >= 0).Select(static id => new BuildingInstance { id = id, level = 5 })];
        Assert.True(host.RunUntil(static () => VostleUtil.GetPlayScene() is { IsPartyFree: true } scene && scene.GetPlayerParty()?.GetLeader() != null, 20));
        VostleUtil.GetCatalogHost()!.StartNBPCountdown();
        host.Run(rest);
    }

    /// <summary>Opens something, closes it again at several moments, and opens it for good.</summary>
    private void Try(Action open, Action close, Func<SceneObject> find)
    {
        open();
        host.Run(rest);
        var first = new Looks(find());
        Assert.InRange(first.Count, 5, 5000);
        close();
        host.Run(rest);
        foreach (float moment in moments)
        {
            open();
            host.Run(moment);
            close();
            host.Run(moment);
        }
        host.Run(rest);
        open();
        host.Run(rest);
        string changes = first.Compare(new(find()));
        Assert.True(changes == "", changes);
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void A_screen(string name) =>
        Try(screens[name], static () => Area.GoToPartyScene(), static () => Area.Get<FabSceneManager>()!.current_scene!.Owner);

    [Theory]
    [InlineData("front")]
    [InlineData("deals_page")]
    [InlineData("gacha_page")]
    [InlineData("potions_page")]
    [InlineData("boosts_page")]
    [InlineData("monsters_page")]
    [InlineData("aether_page")]
    public void A_page_of_the_shop(string page) => Try(
        () =>
        {
            Objects.Find<ShopOverlayLauncher>()!.Open();
            Shop.tabs.ChangeTab(page);
        },
        static () =>
        {
            foreach (var list in Shop.Owner.GetAllInChildren<ScrollView>()) list.NormalizedPosition = default;
            Objects.Find<BoostProductListItem>()?.details_button.Press();
            Objects.Find<ShopCanvas>()!.Leave();
        },
        static () => Shop.Owner);

    [Fact]
    public void The_levels_of_a_booster()
    {
        Objects.Find<ShopOverlayLauncher>()!.Open();
        Shop.tabs.ChangeTab("boosts_page");
        host.Run(rest);
        var row = Objects.Find<BoostProductListItem>()!;
        Try(row.details_button.Press, () =>
        {
            // A press during the fade does nothing.
            host.Run(0.3f);
            row.cancel_details_button.Press();
            host.Run(0.3f);
        }, () => row.Owner);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_page_of_the_players_guide(int page) => Try(
        () =>
        {
            var guide = Scene.Get<PlayersGuideSpawner>()!.Spawn(EngineUtil.GetRootCanvas()!.Owner);
            guide.Init(null);
            guide.tabbed_interface.ChangeTab(page);
        },
        static () => Guide.exit_button.Press(),
        static () => Guide.Owner);

    /// <summary>The guide has been in the pool before anybody opens it.</summary>
    [Fact]
    public void The_arrow_at_the_end_of_a_list_beckons()
    {
        Scene.Get<PlayersGuideSpawner>()!.Spawn(EngineUtil.GetRootCanvas()!.Owner).Init(null);
        host.Run(rest);
        var arrow = Guide.Owner.GetInChildren<ScrollArrow>()!.Owner;
        float x = arrow.X, y = arrow.Y;
        host.Run(0.25f);
        Assert.Equal(x, arrow.X, 0.01f);
        Assert.True(MathF.Abs(arrow.Y - y) > 0.5f);
    }

    [Fact]
    public void A_dialog()
    {
        foreach (var template in Templates.All.Where(static one => one.Name.EndsWith("_ad") || one.Name.EndsWith("_dialog")).ToList())
        {
            Dialog? dialog = null;
            var probe = Templates.Make(template, EngineUtil.GetRootCanvas()!.Owner);
            bool is_dialog = probe.Get<Dialog>() != null;
            Objects.DestroyNow(probe);
            if (is_dialog) Try(() =>
            {
                dialog = Templates.Make<Dialog>(template, EngineUtil.GetRootCanvas()!.Owner);
                dialog.Open(new SlideInFlipAndUpScale(dialog));
            }, () => dialog!.Close(), () => dialog!.Owner);
        }
    }

    private static ShopOverlay Shop => Objects.Find<ShopOverlay>()!;

    private static PlayersGuideOverlay Guide => Objects.Find<PlayersGuideOverlay>()!;
}
