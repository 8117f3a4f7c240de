/*
 * Drives the manager that swaps one screen for another, and checks order, timing and failures. The
 * constructor registers two templates whose handlers write into the shared list, and Go adds a
 * line when its callback runs, so the list shows the order of events. Without a given transition
 * Go uses an instant one of 0 seconds, which ends within the call.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class FabSceneManagerTests : UiFixture
{
    private readonly List<string> heard = [];
    private readonly FabSceneManager screens;

    public FabSceneManagerTests()
    {
        screens = new() { scene_fabs = [Screen("ferns_scene"), Screen("rocks")] };
        Templates.Place(new SceneObject("work_area") { Rectangle.Fill(), screens }, canvas);
    }

    private Template Screen(string name) => Templates.Register(name, () => new("")
    {
        new Rectangle(),
        new FabScene { on_transition_in_complete = () => heard.Add(name + " in"), on_transition_out_complete = () => heard.Add(name + " out") },
    });

    private void Go(string name, IFabSceneTransition? transition = null) =>
        screens.ChangeScene(name, transition ?? new FabSceneTransitions.InstantUI(0),
            scene => heard.Add($"{scene.Owner.Name} ready, current {scene == screens.current_scene}"));

    [Fact]
    public void A_change_happens_within_the_call()
    {
        // The short name finds the template "ferns_scene", and the screen made from it keeps the
        // long name.
        Go("ferns");
        var old = screens.current_scene!;
        heard.Clear();
        Go("rocks");
        Assert.Equal(["ferns_scene out", "rocks in", "rocks ready, current True"], heard);
        // The old screen has already told that it is out, but it is only gone after the next
        // frame.
        Assert.True(old.Exists());
        host.Frame();
        Assert.False(old.Exists());
    }

    [Fact]
    public void Only_one_change_runs_at_a_time()
    {
        Go("ferns");
        Go("rocks", new FabSceneTransitions.InstantUI(0.5f));
        Assert.Contains("limit of 1 active", Assert.Throws<InvalidOperationException>(() => Go("ferns")).Message);
        host.Run(0.55f);
        Assert.Equal("rocks", screens.current_scene!.Owner.Name);
        Go("ferns");
    }

    [Fact]
    public void An_unknown_screen_changes_nothing()
    {
        Go("ferns");
        var shown = screens.current_scene;
        // Case matters in names: "Ferns" isn't found, and the failed call leaves no transition
        // behind.
        Assert.Equal("Scene \"Ferns\" not found.", Assert.Throws<InvalidOperationException>(() => Go("Ferns")).Message);
        Assert.Same(shown, screens.current_scene);
        Assert.Null(screens.active_transition);
    }

    [Fact]
    public void A_handler_that_fails_does_not_end_all_navigation()
    {
        Go("ferns");
        screens.current_scene!.on_transition_out_complete += static () => throw new InvalidOperationException("a broken screen");
        // The error reaches the host instead of the caller, so Go returns and the next change can
        // start.
        host.ExpectError("a broken screen");
        Go("rocks");
        Go("ferns");
        Assert.Equal("ferns_scene", screens.current_scene!.Owner.Name);
    }

    [Fact]
    public void A_slide_pushes_the_old_screen_out()
    {
        Go("ferns");
        var old = screens.current_scene!.Owner;
        Go("rocks", new FabSceneTransitions.Slide(Direction.LEFT, 0.5f));
        host.Run(0.25f);
        var (leaving, coming) = (old.Get<Rectangle>()!, screens.next_scene!.Get<Rectangle>()!);
        // Halfway through, LEFT has moved both screens to the right: the old one is past 0, the
        // new one still short of it.
        Assert.True(leaving.X > 0 && coming.X < 0 && coming.Y == 0);
        host.Run(0.3f);
        Assert.Equal((false, 0), (old.Exists(), screens.current_scene!.Get<Rectangle>()!.X));
    }
}
