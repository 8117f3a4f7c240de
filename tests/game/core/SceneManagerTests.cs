/*
 * Checks how the scene manager changes scenes, waits for what they need, finds the way back and
 * shares backgrounds. The constructor registers four small scenes anew for each test and starts in
 * the meadow. Only the cave depends on the slow template, whose readiness hangs on the static
 * isReady; the lake and the river name the same sky. Go makes a change and waits until it must be
 * over.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class SceneManagerTests : HostFixture
{
    private static bool isReady;

    private sealed class Slow : QVSM.Dependency
    {
        public override bool IsReady() => isReady;
    }

    public SceneManagerTests()
    {
        Game.Prepare();
        // The field is static and outlives a test, so a test that left it false would otherwise
        // hold up the next one's cave.
        isReady = true;
        Templates.Register("test/slow", static () => new("") { new Slow() });
        var sky = Templates.Register("test/sky", static () => new("") { new SceneObject("sun") });
        foreach (string name in (string[])["meadow", "cave", "lake", "river"])
            Scenes.Register(name, () =>
            [
                new SceneObject(name + "_root", "scene_root")
                {
                    new QVSM.Scene { depends = name == "cave" ? ["test/slow"] : [], background_fab = name is "lake" or "river" ? sky : null }, new SceneObject(name + "_things"),
                },
            ]);
        host.LoadAlone("meadow");
        host.Run(0.1f);
    }

    private static QVSM.SceneManager Manager => EngineUtil.GetRoot()!.Get<QVSM.SceneManager>()!;

    /// <summary>
    /// Joins the names of all living scenes, so an old scene that stayed behind would show up as a
    /// second name.
    /// </summary>
    private static string Shown => string.Join(' ', Objects.FindAll<QVSM.Scene>().Select(static scene => scene.scene_name));

    private void Go(string name, QVSM.SceneTransition transition = QVSM.SceneTransition.NONE)
    {
        Manager.ChangeScene(name, transition);
        host.Run(2);
        Assert.Equal((name, name, false), (Shown, Manager.GetCurrentSceneName(), Manager.is_transitioning));
    }

    [Fact]
    public void A_scene_sleeps_until_what_it_needs_is_ready()
    {
        isReady = false;
        Manager.ChangeScene("cave", QVSM.SceneTransition.NONE);
        host.Run(1);
        Assert.Equal("meadow", Shown);
        isReady = true;
        host.Run(0.1f);
        Assert.Equal("cave", Shown);
        Assert.NotNull(Objects.FindName("cave_things"));
    }

    [Fact]
    public void The_way_back_is_remembered()
    {
        Go("cave", QVSM.SceneTransition.HORIZONTAL_SLIDE_LEFT);
        // The meadow came by LoadAlone and isn't remembered: this step back starts nothing, and
        // the cave stays.
        Manager.GoToPriorScene();
        Assert.False(Manager.is_transitioning);
        Go("lake", QVSM.SceneTransition.VERTICAL_SHUTTER_TRANSITION);
        // Changing to the scene already shown must not overwrite the memory, or the way back would
        // lead to the lake and not to the cave.
        Manager.ChangeScene("lake", QVSM.SceneTransition.NONE);
        host.Run(1);
        Assert.Equal("lake", Shown);
        Manager.GoToPriorScene();
        host.Run(1);
        Assert.Equal("cave", Shown);
    }

    [Fact]
    public void A_background_stays_as_long_as_scenes_share_it()
    {
        // Lake to river and back keeps the sun, the cave has none, and the last river must bring
        // it back.
        foreach (string name in (string[])["lake", "river", "lake", "cave", "river"])
        {
            Go(name);
            Assert.Equal(name != "cave", Objects.FindName("sun") != null);
        }
    }

    [Theory]
    [InlineData(QVSM.SceneTransition.HORIZONTAL_SLIDE_RIGHT)]
    [InlineData(QVSM.SceneTransition.VERTICAL_SLIDE_UP)]
    [InlineData(QVSM.SceneTransition.COVER_SLIDE_UP)]
    public void The_new_scene_ends_in_its_place(QVSM.SceneTransition transition)
    {
        Go("lake", transition);
        Assert.Equal(default, Objects.FindName("lake_root")!.Position);
    }
}
