/*
 * Drives routines as iterators that yield what they wait for. Start runs a routine at once up to
 * its first wait; after that RunFrame, RunStep and RunFrameEnd go through the shared list and
 * continue those whose wait is over. A routine that waits for another is not polled but continued
 * when the other ends. Ended routines are only marked at first and leave the list in the sweep
 * after a pass, so indices hold while routines start and stop others.
 */
namespace Engine;

/// <summary>Runs the routines of all components.</summary>
internal static class Routines
{
    private static readonly List<Routine> all = [];
    private static bool hasEnded;
    private static long pass;

    public static void Reset() => all.Clear();

    public static Routine Start(Component host, IEnumerator<Wait> steps)
    {
        var routine = new Routine(host, steps);
        if (!host.IsLive)
        {
            Log.Error($"{host.GetType().Name} on \"{host.Owner}\" is not live and can't run a routine");
            // Over from the start, so whoever waits for it goes on at once.
            routine.IsOver = true;
            return routine;
        }
        all.Add(routine);
        Continue(routine);
        return routine;
    }

    /// <summary>Goes on until the routine has to wait.</summary>
    private static void Continue(Routine routine)
    {
        while (!routine.IsOver)
        {
            bool more = false;
            routine.IsBusy = true;
            // A step that throws leaves more at false, so the routine ends like one that has run
            // out.
            try { more = routine.Steps.MoveNext(); }
            catch (Exception e) { Log.Error(e); }
            routine.IsBusy = false;

            if (routine.IsOver) Dispose(routine);
            else if (!more) End(routine);
            else if (MustWait(routine, routine.Steps.Current)) return;
        }
    }

    /// <summary>
    /// False lets Continue take the next step at once, as for a test that already holds or a
    /// routine that is already over.
    /// </summary>
    private static bool MustWait(Routine routine, in Wait wait)
    {
        routine.Wait = wait;
        routine.AskedIn = Clock.FrameNumber;
        routine.AskedInPass = pass;
        switch (wait.What)
        {
            case Wait.Kind.Game: routine.DueAt = Clock.Now + wait.Span; return true;
            case Wait.Kind.Real: routine.DueAt = Clock.RealNow + wait.Span; return true;
            case Wait.Kind.Until: return !Test(routine);
            case Wait.Kind.For when wait.Subject is Routine other:
                if (other.IsOver) return false;
                (other.Waiting ??= []).Add(routine);
                return true;
            case Wait.Kind.For: return wait.Subject is IPending { IsOver: false } || wait.Tween.IsAlive;
            default: return true;
        }
    }

    private static bool Test(Routine routine)
    {
        try { return ((Func<bool>)routine.Wait.Subject!)(); }
        catch (Exception e)
        {
            Log.Error(e);
            // Ending it here and returning false makes MustWait say true, which takes Continue out
            // of its loop.
            End(routine);
            return false;
        }
    }

    /// <summary>
    /// Seconds(0) still lasts until the next frame, because AskedIn must be older than this one. A
    /// wait for another routine is never due here: WakeWaiting continues it.
    /// </summary>
    private static bool IsDue(Routine routine) => routine.Wait.What switch
    {
        Wait.Kind.Frame => routine.AskedIn < Clock.FrameNumber,
        Wait.Kind.Game => routine.DueAt - Clock.Now < Clock.Due && routine.AskedIn < Clock.FrameNumber,
        Wait.Kind.Real => routine.DueAt - Clock.RealNow < Clock.Due && routine.AskedIn < Clock.FrameNumber,
        Wait.Kind.Until => Test(routine),
        Wait.Kind.For => routine.Wait.Subject is not Routine && routine.Wait.Subject is not IPending { IsOver: false } && !routine.Wait.Tween.IsAlive,
        _ => false,
    };

    public static void RunFrame()
    {
        for (int i = 0, count = all.Count; i < count; i++)
            if (!all[i].IsOver && IsDue(all[i])) Continue(all[i]);
        Sweep();
    }

    public static void RunStep() => RunKind(Wait.Kind.Step);

    public static void RunFrameEnd() => RunKind(Wait.Kind.FrameEnd);

    private static void RunKind(Wait.Kind kind)
    {
        // A wait asked for during pass 5 is first due in pass 6, even if its routine stands
        // further on in the list.
        pass++;
        for (int i = 0, count = all.Count; i < count; i++)
            if (!all[i].IsOver && all[i].Wait.What == kind && all[i].AskedInPass < pass) Continue(all[i]);
        Sweep();
    }

    public static void End(Routine routine)
    {
        if (routine.IsOver) return;
        // Marked before anything else runs, so a finally block that stops it again returns at
        // once.
        routine.IsOver = hasEnded = true;
        // A routine that ends itself is disposed when its current step returns.
        if (!routine.IsBusy) Dispose(routine);
        WakeWaiting(routine);
    }

    private static void WakeWaiting(Routine routine)
    {
        if (routine.Waiting is not { } waiting) return;
        routine.Waiting = null;
        foreach (var other in waiting)
            if (!other.IsOver) Continue(other);
    }

    /// <summary>The newest first, so that what an outer routine waits for is closed before itself.</summary>
    public static void StopAll(Component host)
    {
        List<Routine>? stopped = null;
        for (int i = all.Count - 1; i >= 0; i--)
        {
            if (all[i].Host != host || all[i].IsOver) continue;
            // All are marked before the first is disposed, so waking one can't continue another of
            // the same host.
            all[i].IsOver = hasEnded = true;
            (stopped ??= []).Add(all[i]);
        }
        if (stopped == null) return;
        foreach (var routine in stopped)
            if (!routine.IsBusy) Dispose(routine);
        foreach (var routine in stopped) WakeWaiting(routine);
    }

    private static void Dispose(Routine routine)
    {
        try { routine.Steps.Dispose(); }
        catch (Exception e) { Log.Error(e); }
    }

    private static void Sweep()
    {
        if (!hasEnded) return;
        hasEnded = false;
        all.RemoveAll(static routine => routine.IsOver);
    }
}
