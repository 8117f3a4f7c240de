using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Every button of every screen is pressed twice, as by somebody who always double-clicks.</summary>
public sealed class SecondClickTests : IDisposable
{
    private const float between_clicks = 0.25f;

    private static readonly SceneTest[] screens = [.. SceneTest.AllIn(typeof(Game).Assembly).Where(static scene => scene is ScreenBench)];

    private Host host;

    public static TheoryData<string> Names => [.. screens.Select(static scene => scene.Name)];

    public void Dispose() => host.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void What_has_appeared_since_costs_nothing(string name)
    {
        var spent = new List<string>();
        for (int i = 0; Open(name) is var buttons && i < buttons.Count; i++)
        {
            var (button, place) = (buttons[i].Owner.Name, Ui.Centre(buttons[i].Owner));
            var pressed = UnderFinger(place);
            host.Tap(place);
            host.Run(between_clicks);
            if (UnderFinger(place) is not { } next || next == pressed) continue;
            var before = Purse;
            host.Tap(place);
            host.Run(0.5f);
            if (Purse.Zip(before).Any(static pair => pair.First < pair.Second)) spent.Add($"{button}, then {next.Name}");
        }
        Assert.Empty(spent);
    }

    private List<Button> Open(string name)
    {
        host?.Dispose();
        host = Host.Headless(date: GameFixture.quiet_day);
        Game.Prepare();
        SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == name).Open();
        host.Run(1);
        return Objects.FindAll<Button>().FindAll(static button => button.IsInteractable && Ui.ViewOf(button.Owner) != null && UnderFinger(Ui.Centre(button.Owner)) == button.Owner);
    }

    private static SceneObject? UnderFinger(Vector2 place) => Ui.Hits(place) is [var first, ..] ? first.GetInParents<Button>()?.Owner : null;

    /// <summary>All that can be spent.</summary>
    private static long[] Purse
    {
        get
        {
            var data = VostleUtil.GetProfile().data;
            return [data.gold, data.gems, data.tickets, data.character_inventory.Count, data.item_inventory.Count];
        }
    }
}
