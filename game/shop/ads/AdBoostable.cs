namespace Vostle;

/// <summary>A boost that every video makes larger and longer, some of them a day.</summary>
public sealed class AdBoostable(string placement_id, AdBoostableKernel kernel)
{
    /// <summary>Seconds that a boost can last at most: each day brings half a day of it.</summary>
    private static readonly int longest = 2 * Util.seconds_per_day;

    public readonly string placement_id = placement_id;
    public readonly int max_per_day = 4;
    public readonly float time_per_watch = 3 * Util.seconds_per_hour;
    public readonly float boost_per_watch = 0.25f;
    public readonly AdBoostableKernel kernel = kernel;

    private static double Now => QVTime.instance.NowSecs;

    public void NoteWatch()
    {
        kernel.current_num_watches++;
        kernel.current_bonus = Math.Min(boost_per_watch * max_per_day + 1, kernel.current_bonus + boost_per_watch);
        kernel.end_time = (kernel.end_time > 0 ? kernel.end_time : Now) + time_per_watch;
    }

    public void Step(float dt)
    {
        // A later end comes from a clock that was wrong.
        if (kernel.end_time > Now + longest) kernel.end_time = Now + longest;
        if (kernel.end_time > 0 && kernel.end_time < Now && kernel.current_bonus > 1) Expire();
    }

    public void Expire() => (kernel.current_bonus, kernel.end_time) = (1, -1);

    /// <summary>Called when a new day begins: its videos can be watched again.</summary>
    public void Reset() => kernel.current_num_watches = 0;

    public bool CanBoost() => GetWatchesRemaining() > 0;

    public int GetWatchesRemaining() => max_per_day - kernel.current_num_watches;

    public float GetTimeRemaining() => (float)Math.Max(0, kernel.end_time - Now);

    public double GetEndTime() => kernel.end_time;

    public float GetCurrentBonus() => kernel.current_bonus;
}
