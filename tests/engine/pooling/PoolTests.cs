using Engine;

namespace Tests;

public sealed class PoolTests : IDisposable
{
    private readonly Host host = Host.Headless();
    private readonly Template template = Templates.Register("test/pooled", static () => new("") { new SceneObject("child") });

    public void Dispose() => host.Dispose();

    [Fact]
    public void What_comes_back_is_handed_out_again_at_rest()
    {
        var parent = Templates.Place(new("parent"));
        var first = Pool.Take(template, parent);
        first.MoveX(1, 10).OnComplete(() => Pool.Return(first));
        Pool.Return(first);
        Pool.Return(first);
        Assert.Empty(parent.Children);
        Assert.Null(Objects.FindName("pooled"));
        Assert.Same(first, Pool.Take(template, parent));
        Assert.NotSame(first, Pool.Take(template, parent));
        host.Run(1);
        Assert.Equal(0, first.X);
    }

    [Fact]
    public void A_second_use_begins_like_the_first()
    {
        var template = Templates.Register("test/moving", static () => new("") { new Group { Alpha = 0.5f }, new SceneObject("child") });
        var grown = Templates.Place(new("grown"));
        grown.Scale = new(3);
        var x = Pool.Take(template, grown);
        var child = x.Children[0];
        for (int i = 0; i < 3; i++)
        {
            child.MoveY(1, 1).Ease(EaseKind.Linear).Loops(Tweens.Endless);
            Assert.Equal((0, 1, 0, 0.5f, true), (x.X, x.ScaleX, x.Rotation, x.Get<Group>()!.Alpha, x.Get<Group>()!.TakesTouches));
            host.Run(0.5f);
            Assert.Equal(0.5f, child.Y, 0.05f);
            x.SetParent(null, keepWorld: true);
            (x.X, x.Rotation, x.Get<Group>()!.TakesTouches) = (5, 90, false);
            x.Get<Group>()!.Fade(0, 1);
            host.Run(0.1f);
            Pool.Return(x);
            host.Run(0.1f);
            Assert.Equal(0, child.Y);
            Assert.Same(x, Pool.Take(template, grown));
        }
    }

    [Fact]
    public void Parts_that_go_when_they_have_arrived_hold_nothing_up()
    {
        var whole = Pool.Take(template);
        for (int i = 0; i < 3; i++)
        {
            var part = Pool.Take(template, whole);
            part.MoveX(1, 10).OnComplete(() => Pool.Return(part));
        }
        Pool.Return(whole);
        Assert.Equal("child", Assert.Single(whole.Children).Name);
        Assert.False(whole.Active);
    }

    [Fact]
    public void Nobody_gets_what_is_gone_or_about_to_go()
    {
        SceneObject gone = Pool.Take(template), doomed = Pool.Take(template), stranger = Templates.Make(template);
        foreach (var x in new[] { gone, doomed, stranger }) Pool.Return(x);
        Objects.DestroyNow(gone);
        Objects.Destroy(doomed);
        var next = Pool.Take(template);
        host.Frame();
        Assert.True(next.Exists());
        Assert.False(stranger.Exists());
    }
}
