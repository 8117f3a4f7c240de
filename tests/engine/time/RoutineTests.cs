using Engine;

namespace Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly Host host = Host.Headless();
    private readonly List<string> notes = [];
    private readonly Recorder owner;

    public RoutineTests()
    {
        owner = new Recorder("x", []);
        Templates.Place(new SceneObject("x") { owner });
        host.Frame();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_first_segment_runs_at_once_and_each_wait_ends_in_its_frame()
    {
        owner.Run(Steps());
        Assert.Equal("start", notes[^1]);
        for (int frame = 1; frame <= 30; frame++)
        {
            notes.Add($"[{frame}]");
            host.Frame();
        }
        var order = notes.Where((note, i) => !note.StartsWith('[') || i + 1 < notes.Count && !notes[i + 1].StartsWith('['));
        Assert.Equal("start [1] frame end of frame [2] next end [29] waited", string.Join(' ', order));

        IEnumerator<Wait> Steps()
        {
            notes.Add("start");
            yield return Wait.Frame;
            notes.Add("frame");
            yield return Wait.FrameEnd;
            notes.Add("end of frame");
            yield return Wait.FrameEnd;
            notes.Add("next end");
            yield return Wait.Seconds(0.45f);
            notes.Add("waited");
        }
    }

    [Fact]
    public void Whoever_waits_for_a_routine_goes_on_in_the_same_frame_however_it_ended()
    {
        bool isDone = false;
        var inner = owner.Run(Inner());
        owner.Run(Outer());
        host.Frame();
        Assert.Empty(notes);
        isDone = true;
        host.Frame();
        Assert.Equal(["closed", "outer"], notes);

        var stopped = owner.Run(Forever());
        owner.Run(After(stopped));
        stopped.Stop();
        Assert.Equal(["closed", "outer", "stopped", "after"], notes);

        IEnumerator<Wait> Inner()
        {
            try { yield return Wait.Until(() => isDone); }
            finally { notes.Add("closed"); }
        }

        IEnumerator<Wait> Outer()
        {
            yield return Wait.For(inner);
            notes.Add("outer");
        }

        IEnumerator<Wait> Forever()
        {
            try { while (true) yield return Wait.Frame; }
            finally { notes.Add("stopped"); }
        }

        IEnumerator<Wait> After(Routine other)
        {
            yield return Wait.For(other);
            notes.Add("after");
        }
    }

    [Fact]
    public void It_ends_for_good_when_its_component_is_switched_off_and_gives_back_what_it_holds()
    {
        var outer = owner.Run(Outer());
        host.Frame();
        owner.Owner.Active = false;
        Assert.Equal(["inner", "outer"], notes);
        owner.Owner.Active = true;
        host.Run(1);
        Assert.True(outer.IsOver);
        Assert.Equal(2, notes.Count);

        IEnumerator<Wait> Outer()
        {
            try { yield return Wait.For(owner.Run(Inner())); }
            finally { notes.Add("outer"); }
        }

        IEnumerator<Wait> Inner()
        {
            try { yield return Wait.RealSeconds(10); }
            finally { notes.Add("inner"); }
        }
    }
}
