/*
 * Keeps two independent timers, one for potions and one for scrolls, as start times in the saved
 * profile. Nothing counts down: elapsed time, progress and readiness are worked out on demand from
 * the start time, the network clock and the level's duration, so time spent away counts by itself.
 * Starting a batch stamps the present time, finishing one sets the stamp to 0, and Step pulls back
 * stamps that lie in the future. While the network time is unknown, nothing counts as ready.
 */
namespace Vostle;

/// <summary>Brews potions and writes scrolls, also while the game is closed. A batch waits until the player fetches it.</summary>
public sealed partial class ApothecaryImpl(BuildingInstance instance) : BuildingImpl
{
    private const double hour = 3600;

    public readonly BuildingInstance instance = instance;

    /// <summary>
    /// Must stay sorted by level, because the search takes the first match from the end. An entry
    /// with scroll_duration -1 makes no scrolls.
    /// </summary>
    public readonly IReadOnlyList<ApothecaryLevelDef> level_defs =
    [
        new(0, 8 * hour, 1, 1, -1,       -1, 0),
        new(1, 4 * hour, 1, 1, -1,       -1, 0),
        new(2, 4 * hour, 1, 1, 8 * hour, 0,  1),
        new(3, 4 * hour, 2, 1, 8 * hour, 0,  1),
        new(5, 4 * hour, 2, 2, 8 * hour, 0,  1),
        new(6, 4 * hour, 2, 2, 4 * hour, 1,  1),
        new(8, 4 * hour, 2, 2, 4 * hour, 1,  2),
        new(9, 4 * hour, 2, 3, 4 * hour, 1,  2),
    ];

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>What the apothecary makes now: none before it is built.</summary>
    public ApothecaryLevelDef? GetCurrentProductionLevel()
    {
        // The comparison is strict: a building at level 3 gets the entry for 2, and one at level 5
        // still gets the entry for 3. At level 0 no entry matches.
        for (int i = level_defs.Count - 1; i >= 0; i--)
            if (level_defs[i].level < instance.level) return level_defs[i];
        return null;
    }

    /// <summary>
    /// A negative network time means that the time is not known.
    /// </summary>
    public bool IsOnline() => QVTime.instance.NetworkNowSecs >= 0;

    /// <summary>
    /// Gives -1 when nothing is produced, which GetProgress turns into no progress.
    /// </summary>
    public double GetPotionDuration() => GetCurrentProductionLevel()?.duration ?? -1;
    public double GetScrollDuration() => GetCurrentProductionLevel()?.scroll_duration ?? -1;

    public double GetPotionTimeElapsed() => GetTimeSince(Profile.data.apothecary_start_time);
    public double GetScrollTimeElapsed() => GetTimeSince(Profile.data.apothecary_scroll_start_time);

    /// <summary>
    /// Without a network time the elapsed time is 0, so a batch that was ready shows as not begun
    /// until the clock is back.
    /// </summary>
    private static double GetTimeSince(double start) => Profile.GetWarpedNetworkTime() is >= 0 and var now ? now - start : 0;

    public float GetProgressTowardNextPotion() => GetProgress(GetPotionTimeElapsed(), GetPotionDuration());
    public float GetProgressTowardNextScroll() => GetProgress(GetScrollTimeElapsed(), GetScrollDuration());

    /// <summary>
    /// The test for a duration of 0 or less comes first, or a product that isn't made could count
    /// as ready. Two hours into a batch of four give 0.5, and ten hours give 1.
    /// </summary>
    private static float GetProgress(double elapsed, double duration) => duration <= 0 ? 0 : (float)Math.Clamp(elapsed / duration, 0, 1);

    public bool IsPotionReady() => GetProgressTowardNextPotion() >= 1;
    public bool IsScrollReady() => GetProgressTowardNextScroll() >= 1;

    /// <summary>
    /// Zero does not prove that a batch is ready: a duration of -1 also ends up as 0. Ask
    /// IsPotionReady for that.
    /// </summary>
    public double GetPotionTimeRemaining() => Math.Max(0, GetPotionDuration() - GetPotionTimeElapsed());
    public double GetScrollTimeRemaining() => Math.Max(0, GetScrollDuration() - GetScrollTimeElapsed());

    public void StartPotionProduction() => Start(ref Profile.data.apothecary_start_time);
    public void StartScrollProduction() => Start(ref Profile.data.apothecary_scroll_start_time);

    /// <summary>
    /// Takes the profile's field by reference, so that one method serves both timers and writes
    /// straight into the saved data.
    /// </summary>
    private void Start(ref double start_time)
    {
        // Offline the old start time stays, as a negative time must not be stored as a start.
        if (!IsOnline()) return;
        start_time = Profile.GetWarpedNetworkTime();
        Profile.SaveLocal();
    }

    /// <summary>The batch under way is ready at once.</summary>
    public void FinishProduction() => Finish(ref Profile.data.apothecary_start_time);
    public void FinishScrollProduction() => Finish(ref Profile.data.apothecary_scroll_start_time);

    private static void Finish(ref double start_time)
    {
        // With a start of 0 the elapsed time is the whole network time, far more than a batch
        // takes.
        start_time = 0;
        Profile.SaveLocal();
    }

    /// <summary>A batch that was begun while the clock ran ahead would otherwise take until then, and its whole time on top.</summary>
    public override void Step(float dt)
    {
        double now = Profile.GetWarpedNetworkTime();
        if (now < 0) return;
        var data = Profile.data;
        // A start of 10000 with the clock at 4000 becomes 4000, so the batch takes its normal
        // duration from now. A start in the past is left as it is.
        data.apothecary_start_time = Math.Min(data.apothecary_start_time, now);
        data.apothecary_scroll_start_time = Math.Min(data.apothecary_scroll_start_time, now);
    }

    public override bool IsReady() => IsPotionReady() || IsScrollReady();
}
