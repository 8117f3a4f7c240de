using System.Runtime.CompilerServices;
using Engine;

namespace Tests;

public sealed class LettingGoTests : IDisposable
{
    private readonly Host host = Host.Headless();

    public void Dispose() => host.Dispose();

    private sealed class Busy : Component, IFrame, IPhysics, ILate
    {
        protected override void Started()
        {
            Run(Wait());
            Owner.MoveX(5, 10);
            Tweens.Later(0.1f, () => Owner.X++);
        }

        private static IEnumerator<Wait> Wait()
        {
            yield return Engine.Wait.Seconds(100);
        }

        public void Frame(float dt) { }

        public void Step() { }

        public void Late(float dt) { }
    }

    /// <summary>A game runs for days.</summary>
    [Fact]
    public void The_engine_keeps_nothing_of_what_is_destroyed()
    {
        var gone = MakeAndDestroy();
        host.Run(1);
        GC.Collect();
        Assert.DoesNotContain(gone, static x => x.IsAlive);
    }

    [Fact]
    public void What_is_made_under_something_gone_belongs_to_its_scene()
    {
        Scenes.Register("one", static () => []);
        host.LoadAlone("one");
        host.Frame();
        var gone = Templates.Place(new SceneObject("gone"));
        Objects.DestroyNow(gone);
        var late = Templates.Place(new SceneObject("late"), gone);
        Assert.Same(late, Objects.FindName("late"));
        host.LoadAlone("one");
        host.Frame();
        Assert.False(late.Exists());
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference[] MakeAndDestroy()
    {
        var template = Templates.Register("test/busy", static () => new("") { new SpriteRenderer(), new Busy(), new SceneObject("child") { new Box(), new Arc() } });
        SceneObject[] all = [Pool.Take(template), Templates.Make(template)];
        host.Run(0.5f);
        foreach (var x in all) Objects.Destroy(x);
        host.Frame();
        return [.. all.Select(static x => new WeakReference(x))];
    }
}
