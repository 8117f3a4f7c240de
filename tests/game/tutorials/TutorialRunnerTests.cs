using Engine;
using Vostle;

namespace Tests;

public sealed class TutorialRunnerTests : GameFixture
{
    private static TutorialRunner Runner => Objects.Find<TutorialRunner>()!;

    /// <summary>Holds everything back, and then fails.</summary>
    private sealed class Broken() : Tutorial("broken")
    {
        protected override bool IsTime() => true;

        protected override IEnumerator<Wait> DoRun()
        {
            BlockHud(true);
            Pause(true);
            Ask("Never mind");
            Point(Scene.fast_travel_ui.home_button);
            yield return Wait.Frame;
            throw new InvalidOperationException("it breaks");
        }
    }

    private sealed class Unsure() : Tutorial("unsure")
    {
        protected override bool IsTime() => throw new InvalidOperationException("who knows");

        protected override IEnumerator<Wait> DoRun() { yield break; }
    }

    private sealed class Sound() : Tutorial("sound")
    {
        protected override bool IsTime() => true;

        protected override IEnumerator<Wait> DoRun()
        {
            yield return Wait.Seconds(1);
            SaveProgress();
            is_finished = true;
        }
    }

    private sealed class Pointing() : Tutorial("pointing")
    {
        public static QVButton Target => Objects.Find<MainNav>()!.inventory_button;

        protected override bool IsTime() => true;

        protected override IEnumerator<Wait> DoRun()
        {
            BlockHud(true);
            Pause(true);
            Bottom.BlockInventoryButton(false);
            Ask("Press it");
            Point(Target);
            yield return Wait.Until(static () => GetScreen<Inventory>() != null);
            SaveProgress();
            is_finished = true;
        }
    }

    public TutorialRunnerTests() : base(is_new: true) { }

    [Fact]
    public void A_new_player_has_everything_to_learn_and_begins_with_the_first()
    {
        Assert.True(host.RunUntil(static () => Objects.Find<TutorialRunner>() is { active_tutorials.Count: > 0 }, 10));
        Assert.Equal(("startup", "accursed", 24), (Runner.active_tutorials[0].name, Runner.active_tutorials[^1].name, Runner.active_tutorials.Count));
        // One a frame, from the last to the first. The scene's own first frame is over.
        for (int i = 1; i < 24; i++)
        {
            Assert.Null(Runner.GetActiveTutorial());
            host.Frame();
        }
        Assert.Equal("startup", Runner.GetActiveTutorial()!.name);
    }

    [Fact]
    public void One_that_fails_lets_everything_go_and_stops_no_other()
    {
        host.Frame();
        ReadyPlayer.Make(Profile);
        Play(0.5f);
        Assert.Equal("warps", Assert.Single(Runner.active_tutorials).name);
        host.ExpectError("it breaks");
        host.ExpectError("who knows");
        Runner.Register<Sound>();
        Runner.Register<Broken>();
        Runner.Register<Unsure>();
        Profile.SetTutorialProgress("begun once", 0);
        host.Run(0.2f);
        Assert.Equal("sound", Runner.GetActiveTutorial()!.name);
        Assert.False(Pauser.instance.IsPaused() || VostleUtil.GetTopBlocker()!.part_1.Active || VostleUtil.GetBottomBlocker()!.work_area.Active);
        Assert.Null(Objects.Find<TutorialPointer>());
        host.Run(1);
        Assert.Equal("warps", Assert.Single(Runner.active_tutorials).name);
        Assert.Empty(Scene.dialogue.active_messages);
    }

    /// <summary>The player may take all the time he likes. But what can't be pressed at all ends the lesson, which comes again later.</summary>
    [Fact]
    public void One_that_asks_for_the_impossible_ends_and_no_other()
    {
        host.Frame();
        ReadyPlayer.Make(Profile);
        Play(0.5f);
        Uncover();
        Runner.Register<Pointing>();
        host.Run(0.1f);
        bool IsTaught() => Runner.GetActiveTutorial()?.name == "pointing";
        void Cover(float seconds)
        {
            Pointing.Target.Owner.Active = false;
            host.Run(seconds);
            Pointing.Target.Owner.Active = true;
        }

        host.Run(300, 0.1f);
        Cover(1.8f);
        host.Run(0.3f);
        Cover(1.8f);
        Wipe.Start("wind");
        host.Run(0.2f);
        host.Away(hours: 8);
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        host.Run(5);
        Assert.NotNull(Objects.Find<RerollableDropItem>());
        Assert.True(IsTaught());
        host.Tap(Objects.Find<RerollableDropItem>()!.keep_button.Owner);
        host.Run(1);

        Cover(2.5f);
        host.Run(30);
        Assert.False(IsTaught() || Pauser.instance.IsPaused() || VostleUtil.GetTopBlocker()!.part_1.Active || VostleUtil.GetBottomBlocker()!.work_area.Active);
        Assert.Empty(Scene.dialogue.active_messages);
        Assert.True(host.RunUntil(IsTaught, 60));
        host.Tap(Pointing.Target.Owner);
        host.Run(1);
        Assert.Equal(1, Profile.GetTutorialProgress("pointing"));
    }
}
