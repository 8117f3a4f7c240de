using System.Numerics;
using Engine;

namespace Tests;

public sealed class TweenTests : IDisposable
{
    private readonly Host host = Host.Headless();
    private readonly SceneObject x = Templates.Place(new SceneObject("x"));

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_hop_of_0_45_s_takes_27_frames_and_lands_exactly()
    {
        bool isDone = false;
        x.Jump(new(0.3f, 0), 0.2f, 0.45f).OnComplete(() => isDone = true);
        float highest = 0;
        int frames = 0;
        for (; !isDone; frames++)
        {
            Assert.True(frames < 27 || isDone || frames == 27);
            host.Frame();
            highest = MathF.Max(highest, x.Y);
        }
        // The first frame after making it belongs to the tween: it was made before any frame.
        Assert.Equal(27, frames);
        Assert.Equal(new Vector2(0.3f, 0), x.Position);
        Assert.InRange(highest, 0.19f, 0.2f);
        Assert.False(Tweens.IsAnimating(x));
    }

    [Fact]
    public void Options_change_where_it_starts_and_ends()
    {
        x.X = 2;
        x.MoveX(1, 1).Relative().Ease(EaseKind.Linear);
        host.Run(0.5f);
        Assert.Equal(2.5f, x.X, 3);
        host.Run(1);
        Assert.Equal(3, x.X);

        x.MoveX(3, 1).From(10).Ease(EaseKind.Linear);
        Assert.Equal(10, x.X);
        host.Run(0.5f);
        x.MoveX(3, 1).From(20).Ease(EaseKind.Linear);
        host.Run(2);
        Assert.Equal(3, x.X);

        x.MoveX(13, 99).Speed(10).Ease(EaseKind.Linear);
        host.Run(0.5f);
        Assert.Equal(8, x.X, 2);
        host.Run(0.6f);
        Assert.Equal(13, x.X);

        x.MoveY(1, 1).Relative().Additive().Ease(EaseKind.Linear);
        x.MoveY(2, 1).Relative().Additive().Ease(EaseKind.Linear);
        host.Run(1.1f);
        Assert.Equal(3, x.Y, 3);

        x.PunchScale(new(0.5f), 0.25f);
        host.Run(0.1f);
        Assert.NotEqual(Vector2.One, x.Scale);
        host.Run(0.2f);
        Assert.Equal(Vector2.One, x.Scale);
    }

    [Fact]
    public void Game_time_stops_at_scale_0_and_real_time_does_not()
    {
        Clock.Scale = 0;
        x.MoveX(1, 0.1f);
        x.Turn(90, 0.1f).Real();
        host.Run(0.5f);
        Assert.Equal(0, x.X);
        Assert.Equal(90, x.Rotation);
        Assert.True(Tweens.IsAnimating(x));
    }

    [Fact]
    public void Killing_completes_or_leaves_it_and_a_gone_target_ends_silently()
    {
        var calls = new List<string>();
        x.MoveX(1, 1).OnComplete(() => calls.Add("complete")).OnEnd(() => calls.Add("end"));
        Tweens.Kill(x, complete: true);
        Assert.Equal(1, x.X);
        Assert.Equal(["complete", "end"], calls);

        var endless = x.MoveY(1, 1).Loops(Tweens.Endless, LoopMode.BackAndForth).OnComplete(() => calls.Add("never"));
        host.Run(0.5f);
        endless.Kill(complete: true);
        Assert.Equal((0, false), (x.Y, Tweens.IsAnimating(x)));

        x.MoveX(5, 0.1f).OnComplete(() => calls.Add("never")).OnEnd(() => calls.Add("never"));
        Tweens.Later(0.1f, () => calls.Add("later"));
        Objects.Destroy(x);
        host.Run(1);
        Assert.Equal(["complete", "end", "later"], calls);
    }

    [Fact]
    public void Nothing_is_left_of_what_belonged_to_somebody_who_is_gone()
    {
        var x = Templates.Place(new());
        x.MoveX(1, 1).Loops(Tweens.Endless).Held();
        Tweens.Sequence().Append(x.MoveY(1, 1)).Loops(Tweens.Endless).Bind(x).Held();
        Objects.Destroy(x);
        host.Run(0.1f);
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void A_sequence_plays_its_members_in_time_and_calls_them_once_a_loop()
    {
        var calls = new List<string>();
        Tween all = Tweens.Sequence()
            .Append(x.MoveX(1, 0.2f).Ease(EaseKind.Linear)).Join(x.MoveY(1, 0.1f)).Gap(0.1f).Call(() => calls.Add($"{x.X:0.#}")).Append(x.MoveX(0, 0.2f).Ease(EaseKind.Linear)).Bind(this).Loops(2);
        Assert.True(Tweens.IsAnimating(this));
        host.Run(0.1f);
        Assert.Equal(0.5f, x.X, 2);
        all.Seek(0.4);
        Assert.Equal(0.5f, x.X, 2);
        Assert.Empty(calls);
        all.Seek(0);
        host.Run(1.1f);
        Assert.Equal(["1", "1"], calls);
        Assert.False(Tweens.IsAnimating(this));
    }

    [Fact]
    public void A_member_waits_its_delay_and_is_silent_once_its_target_is_gone()
    {
        var calls = new List<string>();
        var gone = Templates.Place(new("gone"));
        Tweens.Sequence().Append(x.MoveX(2, 0.2f).Delay(0.2f)).Join(gone.MoveX(1, 0.3f).OnComplete(() => calls.Add("gone"))).Call(() => calls.Add("end"));
        Objects.Destroy(gone);
        host.Run(0.1f);
        x.X = 1;
        host.Run(0.1f);
        Assert.Equal(1, x.X, 3);
        host.Run(0.3f);
        Assert.Equal(2, x.X);
        Assert.Equal(["end"], calls);
    }

    [Fact]
    public void A_sequence_inside_another_one_calls_too()
    {
        var calls = new List<string>();
        var inner = Tweens.Sequence().Call(() => calls.Add("begin")).Append(x.MoveX(1, 0.1f)).Call(() => calls.Add("end")).Loops(2);
        Tweens.Sequence().Gap(0.1f).Append(inner).Call(() => calls.Add("last"));
        host.Run(0.08f);
        Assert.Empty(calls);
        host.Run(0.1f);
        Assert.Equal(["begin"], calls);
        host.Run(1);
        Assert.Equal(["begin", "end", "begin", "end", "last"], calls);
    }

    [Theory]
    [InlineData(EaseKind.OutQuad, 0.5f, 0, 0.75f)]
    [InlineData(EaseKind.InOutSine, 0.5f, 0, 0.5f)]
    [InlineData(EaseKind.InQuart, 0.5f, 0, 0.0625f)]
    [InlineData(EaseKind.InBack, 0.5f, 0, -0.0876975f)]
    [InlineData(EaseKind.OutBack, 1, 0, 1)]
    [InlineData(EaseKind.OutBounce, 1, 0, 1)]
    [InlineData(EaseKind.Flash, 1, 4, 0)]
    [InlineData(EaseKind.Flash, 0.25f, 4, 1)]
    [InlineData(EaseKind.Flash, 1, 3, 1)]
    public void Easings(EaseKind kind, float t, float amount, float expected) => Assert.Equal(expected, Ease.Value(kind, t, amount), 5);
}
