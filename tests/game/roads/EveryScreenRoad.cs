/*
 * Opens each screen of the game in turn for a player with huge numbers and a crowded bag, in three
 * window sizes. The table of screens holds a name and the presses that lead there from the team
 * screen, so each entry needs the one before it to be closed again. For each, the loop looks for
 * labels that are too wide, scrolls the lists to their end, leaves the game for a moment and then
 * goes back with Escape.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>A rich player on another screen: everything opens, fits and closes again.</summary>
public sealed class EveryScreenRoad : Road
{
    private const long trillions = 8_765_432_109_876;
    private const int years_of_captures = 2000, far = 1000;

    /// <summary>
    /// The list of the team may exist while the shop or the guide is open, so both must be absent
    /// as well.
    /// </summary>
    private static bool IsTeamShown => Objects.Find<PartyMembersList>() != null && Objects.Find<ShopCanvas>() == null && Objects.Find<PlayersGuideOverlay>() == null;

    private static MainNav Navigation => Objects.Find<MainNav>()!;

    private static QVButton Named(string name) => Objects.FindName(name)!.Get<QVButton>()!;

    private readonly (string, Action)[] screens;

    /// <summary>
    /// Filled in the constructor, because the entries call instance methods, which a field
    /// initializer cannot do. A screen that lies deeper opens its parent first.
    /// </summary>
    public EveryScreenRoad() => screens =
    [
        ("bag", OpenBag),
        ("sale", () => { OpenBag(); Press(Objects.Find<Inventory>()!.sell_button); }),
        ("vault", () => { OpenBag(); Press(Objects.Find<Inventory>()!.vault_button); }),
        ("monster", OpenMonster),
        ("traits to forget", () => { OpenMonster(); Press(Named("forget")); }),
        ("another in its place", () => { OpenMonster(); Press(Objects.Find<CharacterInfo>()!.replace_button.Get<QVButton>()!); }),
        ("home base", OpenBase),
        ("all levels", () => { OpenBase(); Press(Objects.Find<BuildingsScene>()!.items.Find(static card => card.IsFullyVisible())!.info_button); }),
        ("altar", () => { Scene.work_area.GoToAltar(); host.Run(1); }),
        ("tower", () => Press(Scene.fast_travel_ui.tower_button)),
        ("guide", () => Press(Objects.Find<PartyMembersList>()!.compendium_button)),
        ("gifts", () => Press(Navigation.ads_button!)),
        ("shop", () => Press(Navigation.shop_button)),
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
            AwaitWipe();
            Station($"{width} {name}");
            // Selects the screen and the text of each offender, so a failure names them.
            Assert.Empty(Objects.FindAll<Label>().Where(IsTooWide).Select(label => (name, label.Text)));
            ScrollToTheEnd($"{width} {name}");
            // Away for 36 seconds with the screen still open, so coming back is tried on each of
            // them.
            host.Away(hours: 0.01);
            // Nested screens may need one Escape each. The loop stops as soon as the team is
            // shown, because one more could begin to quit the game, which the check below forbids.
            for (int i = 0; i < 3 && !IsTeamShown; i++)
            {
                host.Key(Key.Escape);
                host.Run(0.7f);
                AwaitWipe();
            }
            Assert.True(IsTeamShown && !App.IsQuitting, name);
        }
    }

    private static void GrowRich()
    {
        Profile.data.furthest_map_reached_idx = Profile.data.mono_furthest_map_reached_idx = new(1, 120, WorldID.REGULAR);
        Profile.data.furthest_outpost_reached_idx = new(1, 119, WorldID.REGULAR);
        Build(BuildingID.MERCHANT, 10);
        Profile.AddGold(trillions, SourcesAndSinks.CODE);
        Profile.LevelBuilding(BuildingID.ALTAR);
        Profile.AddGems(1_234_567, SourcesAndSinks.CODE);
        // Runs before the mass of captures is added, so only the monsters owned until now get the
        // extra trait.
        foreach (var monster in Profile.data.character_inventory)
        {
            monster.SetLevel(400);
            monster.traits.Add(new(TraitDefStore.Get(TraitID.FOCUS), 20));
        }
        // The remainder walks through the definitions 0 to 59: 2000 captures make 33 full rounds
        // and 20 more, so there are plenty of each kind.
        for (int i = 0; i < years_of_captures; i++)
            Profile.AddCharacterToInventory(Profile.CreateCharacter(CharacterDefStore.Get(i % 60), false, 400, null), CharacterSourcesAndSinks.CODE, true);
    }

    /// <summary>
    /// A wipe still running would spoil the picture and the presses after it, so it gets five
    /// seconds to end.
    /// </summary>
    private void AwaitWipe() => Assert.True(host.RunUntil(static () => !Wipe.IsAny, 5));

    /// <summary>With the wheel, over each list that can be reached.</summary>
    private void ScrollToTheEnd(string name)
    {
        // Passes over lists that only scroll sideways or that no view shows.
        foreach (var list in Objects.FindAll<ScrollView>().Where(static list => list.Vertical && Ui.ViewOf(list.Owner) != null))
        {
            float top = list.NormalizedPosition.Y;
            host.Wheel(Ui.Centre(list.Owner), -far);
            host.Run(0.2f);
            // Passes when there is nothing to scroll, with one unit of tolerance, or when the
            // position has come down to nearly 0, the end. The position before the wheel is kept
            // only for the message.
            Assert.True(list.Content!.Get<Rectangle>()!.Height <= list.Get<Rectangle>()!.Height + 1 || list.NormalizedPosition.Y < 0.01f, $"{name} stays at {top}");
        }
        Station($"{name} at its end");
    }

    /// <summary>
    /// A label 100 wide may ask for 101 but not for 102. One without a rectangle is passed over,
    /// and so is one whose direct parent clips it.
    /// </summary>
    private static bool IsTooWide(Label label) =>
        label.Owner.Get<Rectangle>() is { } place && label.PreferredSize.X > place.Width + 1 && label.Owner.Parent?.Get<Rectangle>() is not { Clips: true };

    private void OpenBag() => Press(Navigation.inventory_button);

    private void OpenBase() => Press(Navigation.buildings_button);

    private void OpenMonster() => Press(Objects.Find<PartyMembersListItem>()!.item_button);

    private void OpenSettings() => Press(Navigation.settings_button);
}
