/*
 * Checks which page shows, and which can be pressed, while a tabbed interface changes from one to
 * another. The constructor builds three pages with a tab each, opens the first and only then
 * listens for changes, so the opening isn't recorded. Tests change by a tab, an index or a name
 * and let time run, since a page takes a while to give way.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class TabbedInterfaceTests : UiFixture
{
    private readonly TabbedInterface tabs = new();
    private readonly List<int> changes = [];

    public TabbedInterfaceTests()
    {
        string[] names = ["weapons", "potions", "monsters"];
        tabs.pages = [.. names.Select(static name => new SceneObject(name) { Rectangle.Fill(), new Group() })];
        tabs.tabs = [.. names.Select(static name => Buttons.Tab(name))];
        canvas.Add(new SceneObject("tabs") { Rectangle.Fill(), tabs, tabs.pages, tabs.tabs.Select(static tab => tab.Owner) });
        host.Frame();
        tabs.Init(0);
        tabs.on_change_tab = changes.Add;
    }

    private IEnumerable<string> Shown => tabs.pages.Where(static page => page.Active).Select(static page => page.Name);

    [Fact]
    public void Of_quick_taps_the_first_and_the_last_show()
    {
        for (int i = 0; i < 3; i++)
        {
            tabs.tabs[(i + 1) % 3].Press();
            host.Run(0.1f);
        }
        // Each tap is reported, but the page in the middle of the sequence, monsters, is passed
        // over.
        Assert.Equal([1, 2, 0], changes);
        Assert.DoesNotContain("monsters", Shown);
        host.Run(1);
        Assert.Equal(["weapons"], Shown);
        // The tab of the open page can't be pressed.
        Assert.Equal([false, true, true], tabs.tabs.Select(static tab => tab.IsInteractable));
    }

    [Fact]
    public void Only_a_page_that_can_be_seen_can_be_pressed()
    {
        var pressed = new List<string>();
        foreach (var page in tabs.pages)
        {
            var button = Buttons.Go("Buy");
            button.OnClick += () => pressed.Add(page.Name);
            page.Add(button.At(60, 100, 60, 30));
        }
        host.Frame();
        // The three buttons share one place, so who hears the tap depends on the page alone. Early
        // in the change nobody does.
        var place = Ui.Centre(tabs.pages[0].GetInChildren<QVButton>()!.Owner);
        tabs.ChangeTab(1);
        host.Run(0.05f);
        host.Tap(place);
        host.Frame();
        Assert.Empty(pressed);
        host.Run(1);
        host.Tap(place);
        host.Frame();
        Assert.Equal(["potions"], pressed);
    }

    [Fact]
    public void A_page_is_found_by_its_name()
    {
        tabs.ChangeTab("potions");
        // An unknown name is ignored and leaves the change to potions standing.
        tabs.ChangeTab("shoes");
        host.Run(1);
        Assert.Equal(["potions"], Shown);
    }

    [Fact]
    public void The_name_of_a_page_goes_when_it_opens_though_the_mouse_rests_on_its_tab()
    {
        var tip = Tooltipped.Saying("Monsters");
        tabs.tabs[^1].Owner.Add(tip);
        canvas.Add(new SceneObject("host") { new TooltipHost { tooltip_fab = Templates.Get("tooltip") } });
        host.MovePointer(Ui.Centre(tabs.tabs[^1].Owner));
        Assert.True(host.RunUntil(() => tip.IsShown, 1));
        tabs.ChangeTab(2);
        host.Run(1);
        Assert.False(tip.IsShown);
        tabs.ChangeTab(0);
        // With another page open, a pointer that leaves and returns brings the name back.
        host.MovePointer(default);
        host.MovePointer(Ui.Centre(tabs.tabs[^1].Owner));
        Assert.True(host.RunUntil(() => tip.IsShown, 1));
    }
}
