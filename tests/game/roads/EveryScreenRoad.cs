using Engine;
using Vostle;

namespace Tests;

/// <summary>A rich player on another screen: everything opens, fits and closes again.</summary>
public sealed class EveryScreenRoad : Road
{
    private const long trillions = 8_765_432_109_876;

    private static bool IsTeamShown => Objects.Find<PartyMembersList>() != null;

    private static MainNav Navigation => Objects.Find<MainNav>()!;

    private static QVButton Named(string name) => Objects.FindName(name)!.Get<QVButton>()!;

    private readonly (string, Action)[] screens;

    public EveryScreenRoad() => screens =
    [
        ("bag", OpenBag),
        ("sale", () => { OpenBag(); Press(Objects.Find<Inventory>()!.sell_button); }),
        ("vault", () => { OpenBag(); Press(Objects.Find<Inventory>()!.vault_button); }),
        ("monster", OpenMonster),
        ("traits to forget", () => { OpenMonster(); Press(Named("forget")); }),
        ("another in its place", () => { OpenMonster(); Press(Objects.Find<CharacterInfo>()!.replace_button.Get<QVButton>()!); }),
        ("home base", OpenBase),
        ("all levels", () => { OpenBase(); Press(Objects.Find<BuildingsScene>()!.items[0].info_button); }),
        ("altar", () => { Scene.work_area.GoToAltar(); host.Run(1); }),
        ("tower", () => Press(Scene.fast_travel_ui.tower_button)),
        ("quests", () => Press(Navigation.quests_button)),
        ("today's quests", () => { Press(Navigation.quests_button); Press(Objects.Find<AchievementsListDialog>()!.tabs.tabs[1]); }),
        ("settings", OpenSettings),
        ("credits", () => { OpenSettings(); Press(Objects.Find<SettingsScene>()!.credits_button); }),
        ("display", () => { OpenSettings(); Press(Objects.Find<SettingsScene>()!.display_button); }),
    ];

    [Theory]
    [InlineData(540, 960)]
    [InlineData(720, 1280)]
    [InlineData(1080, 2340)]
    public void Everything_opens_fits_and_closes(int width, int height)
    {
        PlayAtHome();
        GrowRich();
        host.Resize(width, height);
        host.Run(1);
        Play(3);
        Station($"{width} team");
        foreach (var (name, open) in screens)
        {
            open();
            Station($"{width} {name}");
            Assert.Empty(Objects.FindAll<Label>().Where(IsTooWide).Select(label => (name, label.Text)));
            host.Away(hours: 0.01);
            for (int i = 0; i < 3 && !IsTeamShown; i++)
            {
                host.Key(Key.Escape);
                host.Run(0.7f);
            }
            Assert.True(IsTeamShown && !App.IsQuitting, name);
        }
    }

    [Fact]
    public void Haste_on_the_back_key_leads_out_of_the_menus_but_not_out_of_the_game()
    {
        PlayAtHome();
        host.Run(3);
        OpenMonster();
        for (int i = 0; i < 6; i++)
        {
            host.Key(Key.Escape);
            host.Run(0.2f);
        }
        Assert.True(IsTeamShown && !App.IsQuitting);
        host.Run(1);
        LeaveByBackKey();
    }

    private static void GrowRich()
    {
        Profile.data.furthest_map_reached_idx = Profile.data.mono_furthest_map_reached_idx = new(1, 120, WorldID.REGULAR);
        Profile.data.furthest_outpost_reached_idx = new(1, 119, WorldID.REGULAR);
        Build(BuildingID.MERCHANT, 10);
        Profile.AddGold(trillions, SourcesAndSinks.CODE);
        Profile.LevelBuilding(BuildingID.ALTAR);
        Profile.AddGems(1_234_567, SourcesAndSinks.CODE);
        foreach (var monster in Profile.data.character_inventory)
        {
            monster.SetLevel(400);
            monster.traits.Add(new(TraitDefStore.Get(TraitID.FOCUS), 20));
        }
        for (int i = 0; i < 500; i++)
            Profile.AddCharacterToInventory(Profile.CreateCharacter(CharacterDefStore.Get(i % 60), false, 400, null), CharacterSourcesAndSinks.CODE, true);
    }

    private static bool IsTooWide(Label label) =>
        label.Owner.Get<Rectangle>() is { } place && label.PreferredSize.X > place.Width + 1 && label.Owner.Parent?.Get<Rectangle>() is not { Clips: true };

    private void OpenBag() => Press(Navigation.inventory_button);

    private void OpenBase() => Press(Navigation.buildings_button);

    private void OpenMonster() => Press(Objects.Find<PartyMembersListItem>()!.item_button);

    private void OpenSettings() => Press(Navigation.settings_button);
}
