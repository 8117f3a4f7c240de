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

    /// <summary>Frame by frame: quick and slow readers, short and long lines, and a remark between them that stays.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.25f)]
    [InlineData(1.5f)]
    public void Bubbles_come_from_below_the_screen_and_neither_they_nor_the_guide_leap(float pause)
    {
        const string more = " There is more to tell about the forest and all who live in it.";
        var places = new Dictionary<SceneObject, float>();
        for (int i = 0; i < 6; i++)
        {
            dialogue.Say("Listen!" + string.Concat(Enumerable.Repeat(more, i * 5 % 4)), i == 2 ? 20 : -1, character: DialogueCharacter.DARKNESS);
            for (float time = 0; time < pause; time += 1 / 60f)
            {
                host.Frame();
                Look();
            }
            if (i != 2) Newest.Close();
        }
        Assert.Equal(6 + 1, places.Count);

        void Look()
        {
            foreach (var bubble in Objects.FindAll<TutorialDialogueMessage>()) Follow(bubble.Owner, bubble.Height);
            if (dialogue is { portrait_holder: { } guide, current_character_portrait.Color.A: > 0 }) Follow(guide, null);
        }

        void Follow(SceneObject x, float? height)
        {
            float place = Ui.Centre(x).Y / 2;
            if (places.TryGetValue(x, out float before)) Assert.InRange(place - before, -20, 20);
            else if (height != null) Assert.True(place + height / 2 <= 0);
            places[x] = place;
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
