using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Every button of every screen is pressed twice, as by somebody who always double-clicks.</summary>
public sealed class SecondClickTests : IDisposable
{
    private const float between_clicks = 0.4f, time_to_open = 4;
    private const long riches = 1_000_000_000_000;

    private static readonly SceneTest[] screens = [.. SceneTest.AllIn(typeof(Game).Assembly).Where(static scene => scene is ScreenBench)];

    /// <summary>They end the game or begin it anew.</summary>
    private static readonly string[] left_alone = ["quit_button", "delete_button", "opt_out_button", "privacy_button", "terms_button", "support_button"];

    private Host host;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public static TheoryData<string> Names => [.. screens.Select(static scene => scene.Name)];

    public void Dispose() => host.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void What_has_appeared_since_costs_nothing(string name)
    {
        var spent = new List<string>();
        for (int i = 0; Open(name) is var buttons && i < buttons.Count; i++) PressTwice(buttons[i].Owner, spent);
        Assert.Empty(spent);
    }

    /// <summary>From screen to screen, as far as the buttons lead.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Nor_does_it_anywhere_on_the_way(int seed)
    {
        host = Host.Headless(seed, date: GameFixture.quiet_day);
        ReadyPlayer.Open();
        host.Run(5);
        RichStart.Give(Profile, seed);
        var (random, spent) = (new SeededRandom(seed), new List<string>());
        for (int i = 0; i < 300; i++)
        {
            var buttons = FindButtons().FindAll(static button => !left_alone.Contains(button.Owner.Name));
            if (buttons.Count > 0) PressTwice(buttons[random.Next(buttons.Count)].Owner, spent);
            host.Run(1);
        }
        Assert.Empty(spent);
    }

    private List<Button> Open(string name)
    {
        host?.Dispose();
        host = Host.Headless(date: GameFixture.quiet_day);
        Game.Prepare();
        SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == name).Open();
        host.Run(time_to_open);
        Profile.AddGold(riches, SourcesAndSinks.CODE);
        Profile.AddGems(riches, SourcesAndSinks.CODE);
        return FindButtons();
    }

    /// <summary>Notes what the second press has spent on something else than the first one meant.</summary>
    private void PressTwice(SceneObject button, List<string> spent)
    {
        var place = Ui.Centre(button);
        string name = button.Name;
        host.Tap(place);
        host.Run(between_clicks);
        if (UnderFinger(place) is not { } next || next == button) return;
        var before = Purse;
        host.Tap(place);
        host.Run(0.5f);
        if (Purse.Zip(before).Any(static pair => pair.First < pair.Second)) spent.Add($"{name}, then {next.Name}");
    }

    private static List<Button> FindButtons() => Objects.FindAll<Button>().FindAll(static button =>
        button.IsInteractable && Ui.ViewOf(button.Owner) != null && UnderFinger(Ui.Centre(button.Owner)) == button.Owner);

    private static SceneObject? UnderFinger(Vector2 place) => Ui.Hits(place) is [var first, ..] ? first.GetInParents<Button>()?.Owner : null;

    /// <summary>All that can be spent.</summary>
    private static long[] Purse
    {
        get
        {
            var data = Profile.data;
            return [data.gold, data.gems, data.tickets, data.character_inventory.Count, data.item_inventory.Count];
        }
    }
}
