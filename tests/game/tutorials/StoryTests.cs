using Engine;
using Vostle;

namespace Tests;

public sealed class StoryTests : UiFixture
{
    private readonly List<string> events = [];
    private readonly OpeningCutscene story;
    private int num_ends;

    public StoryTests()
    {
        HearReports((name, fields) => events.Add(name + string.Concat(fields.Values.Select(static value => " " + value))));
        story = Templates.Make<OpeningCutscene>(Templates.Get("opening_cutscene"), EngineUtil.GetRootCanvas()!.Owner);
        story.Init(() => num_ends++);
        host.Run(0.1f);
    }

    private void Tap(Component x, float seconds)
    {
        host.Tap(x.Owner);
        host.Run(seconds);
    }

    [Fact]
    public void Each_tap_leads_one_picture_on()
    {
        host.Tap(new System.Numerics.Vector2(Screen.Width / 2f, 40));
        Tap(story.yes_button, 1.2f);
        for (int i = 0; i < story.frames.Count; i++)
        {
            Assert.Equal(i, story.frames.FindIndex(static frame => frame.IsLive));
            if (i == 0) host.Run(5);
            Assert.Equal(i == 0, story.frames[i].continue_pointer.Active);
            // Some people double-click everything.
            Tap(story.frames[i].button, 0.1f);
            Tap(story.frames[i].button, 1.2f);
        }
        Assert.False(story.Exists());
        Assert.Equal((1, "cutscene_response intro True, finish_cutscene intro"), (num_ends, string.Join(", ", events)));
    }

    [Fact]
    public void Who_knows_it_goes_on_at_once()
    {
        Tap(story.no_button, 0.1f);
        Tap(story.no_button, 0.1f);
        Assert.Equal(1, num_ends);
        host.Run(1.2f);
        Assert.False(story.Exists());
        Assert.Equal("finish_cutscene intro", events[^1]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_is_for_those_who_are_new(bool is_known)
    {
        VostleUtil.GetProfile().data.has_checked_for_initial_cloud_save = is_known;
        var card = Templates.Place(new SceneObject("card")
        {
            Rectangle.At(0, 0, 100, 100), new Group(), new Image(), new QVButton(), new Story { text = new() },
        }, canvas);
        card.Get<Story>()!.button = card.Get<QVButton>()!;
        host.Frame();
        Assert.Equal(!is_known, card.Exists());
        if (is_known) return;
        card.Get<QVButton>()!.Press();
        host.Run(1.1f);
        Assert.False(card.Exists());
        Assert.True(VostleUtil.GetProfile().data.has_checked_for_initial_cloud_save);
    }
}
