using Engine;
using Vostle;

namespace Tests;

/// <summary>Who only tells something stands in nobody's way.</summary>
public abstract class SpeechPlaceTests((int, int) size) : GameFixture(size)
{
    private const string longest = "Slime is a debuffing mage with a powerful core trait that can greatly lower the attack speed of the enemy team leader. They'll spawn when you get back home.";

    private static MainNav Navigation => Objects.Find<MainNav>()!;

    private static List<string> Covered() =>
        [.. Navigation.Owner.GetInAll<Row>()!.Owner.Children.Where(static button => Ui.Hits(Ui.Centre(button)).FirstOrDefault()?.GetInParents<MainNav>() == null).Select(static button => button.Name)];

    [Fact]
    public void Navigation_answers_the_first_tap_under_whatever_goes_by_itself()
    {
        PlayAtHome();
        Uncover();
        Scene.dialogue.Say(longest, 20, character: DialogueCharacter.DARKNESS);
        for (int i = 0; i < 20; i++)
        {
            host.Run(0.05f);
            Assert.Empty(Covered());
        }
        host.Tap(Navigation.settings_button.Owner);
        host.Run(0.5f);
        Assert.NotNull(Objects.Find<SettingsScene>());
        Assert.Single(Scene.dialogue.active_messages);

        // A lesson takes the place below, and gives it back.
        Scene.dialogue.Say(longest, -1);
        host.Run(1);
        Assert.NotEmpty(Covered());
        host.Tap(Scene.dialogue.active_messages[^1].Owner);
        host.Run(1);
        Assert.False(Assert.Single(Scene.dialogue.active_messages).has_infinite_ttl);
        Assert.Empty(Covered());
    }

    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(0.5f, true)]
    public void Only_a_second_thought_reaches_what_lay_under_a_closed_speech(float pause, bool is_meant)
    {
        PlayAtHome();
        Uncover();
        int presses = 0;
        var below = new QVButton();
        below.OnClick += () => presses++;
        Templates.Place(new SceneObject("below") { Rectangle.Fill(), new Image { TakesTouches = true }, below }, Scene.work_area.Owner);
        Scene.dialogue.Say(longest, 20);
        host.Run(1);
        var place = Ui.Centre(Scene.dialogue.active_messages[0].Owner);
        host.Tap(place);
        host.Run(pause);
        host.Tap(place);
        host.Run(0.1f);
        Assert.Equal((0, is_meant ? 1 : 0), (Scene.dialogue.active_messages.Count, presses));
    }
}

public sealed class SpeechPlaceTallTests() : SpeechPlaceTests((540, 960));

public sealed class SpeechPlaceWideTests() : SpeechPlaceTests((1366, 768));
