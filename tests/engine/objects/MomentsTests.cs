using Engine;

namespace Tests;

public sealed class MomentsTests : IDisposable
{
    private readonly Host host = Host.Headless();
    private readonly List<string> notes = [];

    public void Dispose() => host.Dispose();

    private string Taken()
    {
        string all = string.Join(", ", notes);
        notes.Clear();
        return all;
    }

    [Fact]
    public void Moments_come_in_order_and_parents_first()
    {
        var tree = new SceneObject("parent") { new Recorder("a", notes), new SceneObject("child") { new Recorder("b", notes), new EarlyRecorder("first", notes) } };
        Assert.Empty(notes);
        Templates.Place(tree);
        Assert.Equal("first created, first on, a created, a on, b created, b on", Taken());
        host.Frame(0.01f);
        Assert.Equal("first started, a started, b started, first frame, a frame, b frame, first late, a late, b late", Taken());
        host.Frame(0.01f);
        Assert.StartsWith("first step, a step, b step, first frame", Taken());
        Objects.Destroy(tree);
        Assert.True(tree.Exists());
        host.Frame(0.001f);
        Assert.EndsWith("a off, b off, first off, a destroyed, b destroyed, first destroyed", Taken());
        Assert.False(tree.Exists());
    }

    [Fact]
    public void An_inactive_object_is_created_but_neither_turned_on_nor_started()
    {
        var child = new SceneObject("child") { new Recorder("x", notes) };
        child.Active = false;
        Templates.Place(new SceneObject("parent") { child });
        host.Frame();
        Assert.Equal("x created", Taken());
        child.Active = true;
        Assert.Equal("x on", Taken());
        child.Parent!.Active = false;
        Assert.Equal("x off", Taken());
        Assert.Null(Objects.Find<Recorder>());
        Assert.NotNull(child.Parent.GetInAll<Recorder>());
    }

    [Fact]
    public void A_scene_wakes_as_a_whole_and_takes_its_objects_with_it_wherever_they_stand()
    {
        var root = Templates.Place(new SceneObject("root"));
        root.KeepOverScenes();
        Scenes.Register("one", () =>
        {
            root.Add(new SceneObject("under root") { new Recorder("a", notes) });
            Assert.Empty(notes);
            return [new SceneObject("own root") { new EarlyRecorder("b", notes) }];
        });
        Scenes.Register("two", () => []);
        Clock.Scale = 0;
        host.LoadAlone("one");
        Assert.Empty(notes);
        host.Frame(0.001f);
        Assert.StartsWith("b created, b on, a created, a on, b started", Taken());
        host.LoadAlone("two");
        host.Frame(0.001f);
        Assert.Equal("a off, a destroyed, b off, b destroyed", Taken());
        Assert.Equal("root", Assert.Single(Objects.Roots).Name);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void A_hook_that_throws_is_logged_and_the_frame_goes_on()
    {
        host.ExpectError("InvalidOperationException: ouch");
        var bad = new Recorder("bad", notes) { AtFrame = _ => throw new InvalidOperationException("ouch") };
        Templates.Place(new SceneObject("x") { bad, new Recorder("good", notes) });
        host.Frame(0.001f);
        Assert.Contains("good frame", notes);
    }

    [Fact]
    public void Whoever_goes_at_once_in_the_middle_of_a_frame_disturbs_nobody_else()
    {
        var victim = Templates.Place(new SceneObject("victim") { new Recorder("victim", notes) });
        Templates.Place(new SceneObject("x") { new Recorder("killer", notes) { AtFrame = _ => Objects.DestroyNow(victim) }, new Recorder("last", notes) });
        host.Frame(0.001f);
        Assert.EndsWith("victim frame, killer frame, victim off, victim destroyed, last frame, killer late, last late", Taken());
        host.Frame(0.001f);
        Assert.Equal("killer frame, last frame, killer late, last late", Taken());
    }

    /// <summary>As when a map that is switched off gives its drops back to the pool.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Children_that_leave_while_their_parent_goes_hide_no_sibling(bool isDestroyed)
    {
        var leaving = new SceneObject("leaving") { new SceneObject("below") { new Recorder("below", notes) } };
        var parent = Templates.Place(new SceneObject("parent") { leaving, new SceneObject("second") { new Recorder("second", notes) } });
        leaving.Add(new AtOff(() => leaving.SetParent(null)));
        notes.Clear();
        if (isDestroyed) Objects.DestroyNow(parent);
        else parent.Active = false;
        Assert.Equal(isDestroyed ? "second off, second destroyed" : "second off", Taken());
        Assert.True(leaving.Exists());
    }

    [Fact]
    public void Whatever_the_last_hooks_add_goes_too()
    {
        var parent = Templates.Place(new SceneObject("parent"));
        parent.Add(new SceneObject("child") { new AtEnd(() => parent.Add(new SceneObject("late") { new Recorder("late", notes) })) });
        Objects.DestroyNow(parent);
        Assert.Equal("late created, late on, late off, late destroyed", Taken());
        host.Frame();
        Assert.Empty(notes);

        Scenes.Register("one", static () => [new SceneObject("x") { new AtEnd(static () => Templates.Place(new SceneObject("late"))) }]);
        Scenes.Register("two", static () => []);
        host.LoadAlone("one");
        host.Frame();
        host.LoadAlone("two");
        host.Frame();
        Assert.Empty(Objects.Roots);
    }

    private sealed class AtEnd(Action action) : Component
    {
        protected override void Destroyed() => action();
    }

    private sealed class AtOff(Action action) : Component
    {
        protected override void TurnedOff() => action();
    }
}
