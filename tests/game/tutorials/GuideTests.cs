using Engine;
using Vostle;

namespace Tests;

public sealed class GuideTests : GameFixture
{
    private static PlayersGuideOverlay Guide => Objects.Find<PlayersGuideOverlay>()!;

    private static List<string> Rows => [.. Objects.FindAll<MonstersGuideListItem>().Select(static row => row.name_text.Text)];

    private void Tap(Component x)
    {
        host.Tap(x.Owner);
        host.Run(1.5f);
    }

    private void Open(int page)
    {
        PlayAtHome();
        Uncover();
        Tap(Objects.Find<PartyMembersList>()!.compendium_button);
        Tap(Guide.tabbed_interface.tabs[page]);
    }

    private void Choose(int tab) => Tap(Guide.tabbed_interface.pages.Find(static page => page.IsLive)!.GetInChildren<TabbedInterface>()!.tabs[tab]);

    /// <summary>The game behind it sleeps, and wakes when it is closed.</summary>
    [Fact]
    public void Monsters_are_listed_with_the_numbers_that_they_have()
    {
        Open(1);
        Assert.False(Scene.world.IsLive);
        Choose(1);
        var kinds = CharacterDefStore.GetAll().Values.Where(static kind => kind is { tribe: CharacterTribe.HUMAN, is_boss: false, first_dimension: >= 0 }).ToList();
        Assert.Equal(kinds.Select(static kind => CharacterDataHelpers.GetLocalizedString(kind.personality)).Order(), Rows.Order());
        var row = Objects.FindAll<MonstersGuideListItem>()[^1];
        var last = kinds.Where(static kind => kind.rarity == CharacterRarity.MASTER).MaxBy(static kind => kind.first_dimension)!;
        Assert.Equal(CharacterDataHelpers.GetLocalizedString(last.personality), row.name_text.Text);
        Assert.EndsWith($"\n{5 * last.vit}", row.vit_text.Text);
        Assert.Equal((last.first_dimension > 0, $"Dimension {last.first_dimension + 1}+"), (row.dimension_text.Owner.Active, row.dimension_text.Text));

        Tap(Guide.exit_button);
        Assert.True(Scene.world.IsLive && Objects.Find<PlayersGuideOverlay>() == null);
        Tap(Objects.Find<PartyMembersList>()!.compendium_button);
        Assert.Equal(0, Guide.tabbed_interface.GetCurrentTabIdx());
    }

    [Fact]
    public void Accursed_days_have_a_list_of_their_own()
    {
        PlayAtHome();
        var (events, now) = (VostleUtil.GetAccursedEventHost()!.event_scheduler, QVTime.instance.GetNetworkTime());
        events.ScheduleEvent("accursed", now.AddDays(-1), now.AddDays(1));
        events.SyncCurrentEvent(true);
        Open(1);
        Choose(4);
        Assert.InRange(Input.Pointer.X, 0, Screen.Width);
        Assert.Contains(CharacterDataHelpers.GetLocalizedString(CharacterPersonality.GHOST), Rows);
    }

    [Fact]
    public void Traits_are_told_at_their_best()
    {
        Open(2);
        Choose(1);
        var rows = Objects.FindAll<TraitsGuideListItem>();
        Assert.Equal(TraitDefStore.GetAll().Values.Count(static trait => trait is { type: TraitType.LEARNABLE, is_active: true }), rows.Count);
        var focus = rows.Find(static row => row.name.Text.StartsWith(TraitHelpers.GetLocalizedName(TraitID.FOCUS), StringComparison.Ordinal))!;
        Assert.Contains("(C)", focus.name.Text);
        Assert.Equal(TraitHelpers.GetLocalizedDescription(TraitID.FOCUS, new(TraitDefStore.Get(TraitID.FOCUS), 20), new()), focus.description.Text);
        Assert.All(rows, static row => Assert.DoesNotContain("{[", row.description.Text));
    }

    [Fact]
    public void All_sizes_of_an_item_share_a_line()
    {
        Open(3);
        Assert.Equal(["The team recovers 25%/50%/100% of its HP.", "The team takes 20%/35%/50% less damage for 30s."], Objects.FindAll<ItemsGuideListItem>().Take(2).Select(static row => row.description.Text));
        Assert.Contains("5/10/20s", Objects.FindAll<ItemsGuideListItem>()[4].description.Text);
        Choose(1);
        Assert.Equal(["Stab", "Ignite", "Freeze", "Stun", "Banish"], Objects.FindAll<ItemsGuideListItem>().Select(static row => row.title.Text));
    }
}
