using Engine;

namespace Vostle;

public static partial class EngineUtil
{
    /// <summary>To be run by a component; it ends when nothing is pending.</summary>
    public static IEnumerator<Wait> RunTimeline(QV.TimelineScheduler timeline)
    {
        const float tick = 1 / 30f;
        while (timeline.HasPendingTimes())
        {
            timeline.Step(tick);
            yield return Wait.Seconds(tick);
        }
    }
}
