using Engine;
using Vostle;

namespace Tests;

public sealed class DialogueTests : UiFixture
{
    private readonly TutorialDialogue dialogue;

    public DialogueTests()
    {
        dialogue = Templates.Place(DialogueTemplate.MakeCanvas(), root).Get<TutorialDialogue>()!;
        host.Frame();
    }

    private TutorialDialogueMessage Newest => dialogue.active_messages[^1];

    private bool Taps()
    {
        host.Run(0.5f);
        host.Tap(dialogue.active_messages[0].Owner);
        host.Run(0.1f);
        return dialogue.active_messages.Count == 0;
    }

    [Theory]
    [InlineData(-1, false, false, false)]
    [InlineData(-1, true, true, false)]
    [InlineData(13, true, false, true)]
    [InlineData(13, false, false, true)]
    public void A_bubble_shows_how_it_can_be_closed(double ttl, bool is_skippable, bool waits, bool counts)
    {
        dialogue.Say("Welcome to the forest.", ttl, is_skippable);
        host.Run(0.1f);
        Assert.Equal((waits, counts), (Newest.continue_indicator.Active, Newest.countdown.Owner.Active));
        Assert.Equal(is_skippable, Taps());
    }

    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.3f)]
    [InlineData(0.6f)]
    public void Each_of_several_quick_taps_leads_to_the_next_bubble(float pause)
    {
        const int num_bubbles = 4;
        var talk = dialogue.Run(Talk());
        host.Run(1);
        var place = Ui.Centre(Newest.Owner);
        for (int i = 0; i < num_bubbles; i++)
        {
            Assert.False(talk.IsOver);
            host.Tap(place);
            host.Run(pause);
        }
        Assert.True(talk.IsOver);

        IEnumerator<Wait> Talk()
        {
            for (int i = 0; i < num_bubbles; i++) yield return Wait.For(dialogue.Say("There is more to tell.", -1));
        }
    }

    [Fact]
    public void Time_runs_out_also_while_the_game_is_paused()
    {
        Clock.Scale = 0;
        var told = dialogue.Say("For a moment", 2);
        host.Run(1);
        Assert.Equal(0.5f, Newest.countdown.Radial, 0.02f);
        Assert.False(told.IsOver);
        host.Run(1.1f);
        Assert.True(told.IsOver);
        host.Run(1.5f);
        Assert.Empty(Objects.FindAll<TutorialDialogueMessage>());
    }

    [Fact]
    public void Small_talk_is_dropped_while_somebody_speaks()
    {
        dialogue.Say("First", -1, false);
        dialogue.MaybeSay("Second", 3, true);
        Assert.Equal("First", Newest.text.Text);
        dialogue.Dismiss(false);
        dialogue.MaybeSay("Third", 3, true);
        Assert.Equal("Third", Assert.Single(dialogue.active_messages).text.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_waits_goes_on_after_a_dismissal(bool is_ugly)
    {
        var told = dialogue.Say("Never mind", -1, false);
        host.Run(0.5f);
        dialogue.Dismiss(is_ugly);
        host.Run(0.1f);
        Assert.True(told.IsOver);
    }

    [Fact]
    public void The_guide_stays_for_a_whole_talk()
    {
        dialogue.Say("One", 0.3, character: DialogueCharacter.DARKNESS);
        host.RunUntil(() => dialogue.active_messages.Count == 0);
        var guide = dialogue.portrait_holder;
        Assert.NotNull(guide);
        dialogue.Say("Two", -1, character: DialogueCharacter.DARKNESS, expression: DialogueExpression.HAPPY);
        host.Run(1);
        Assert.Same(guide, dialogue.portrait_holder);
        Assert.Same(dialogue.happy_character_spr, dialogue.current_character_portrait!.Sprite);
        dialogue.Say("Me too", -1);
        host.Run(0.5f);
        Assert.False(guide.Exists());
    }
}
