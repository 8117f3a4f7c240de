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
}
