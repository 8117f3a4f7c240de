namespace Vostle;

public static partial class QV
{
    /// <summary>Runs actions at named points in time, each once.</summary>
    public sealed class TimelineScheduler
    {
        private readonly List<NamedTime> named_times = [];
        private readonly Dictionary<string, List<Action>> listeners = [];
        private float current_time;
        private int last_activated_idx = -1;

        public void AddNamedTime(string name, float time)
        {
            listeners.Add(name, []);
            Util.AddSorted(named_times, new NamedTime(name, time));
        }

        public void DoAtNamedTime(string name, Action fun) => listeners[name].Add(fun);

        public bool HasPendingTimes() => last_activated_idx + 1 < named_times.Count;

        public void Step(float dt)
        {
            current_time += dt;
            for (int idx = last_activated_idx + 1; idx < named_times.Count && current_time >= named_times[idx].time; idx++)
            {
                foreach (var fun in listeners[named_times[idx].name]) fun();
                last_activated_idx = idx;
            }
        }
    }
}
