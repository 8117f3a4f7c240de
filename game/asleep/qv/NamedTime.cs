namespace Vostle;

public static partial class QV
{
    /// <summary>A point on a <see cref="TimelineScheduler"/>.</summary>
    public sealed class NamedTime(string name, float time) : IComparable<NamedTime>
    {
        public readonly string name = name;
        public readonly float time = time;

        public int CompareTo(NamedTime? b) => b is null || time > b.time ? 1 : time < b.time ? -1 : 0;
    }
}
