namespace Vostle;

public static partial class QV
{
    /// <summary>Pairs that can be looked up from both sides.</summary>
    public sealed class BiDictionary<TFirst, TSecond> where TFirst : notnull where TSecond : notnull
    {
        private readonly Dictionary<TFirst, TSecond> firstToSecond = [];
        private readonly Dictionary<TSecond, TFirst> secondToFirst = [];

        public void Add(TFirst first, TSecond second)
        {
            if (ContainsFirst(first) || ContainsSecond(second)) throw new ArgumentException("Duplicate first or second");
            firstToSecond.Add(first, second);
            secondToFirst.Add(second, first);
        }

        public bool TryGetByFirst(TFirst first, out TSecond? second) => firstToSecond.TryGetValue(first, out second);

        public bool TryGetBySecond(TSecond second, out TFirst? first) => secondToFirst.TryGetValue(second, out first);

        public void RemoveByFirst(TFirst first)
        {
            if (firstToSecond.Remove(first, out var second)) secondToFirst.Remove(second);
        }

        public void RemoveBySecond(TSecond second)
        {
            if (secondToFirst.Remove(second, out var first)) firstToSecond.Remove(first);
        }

        public bool ContainsFirst(TFirst first) => firstToSecond.ContainsKey(first);

        public bool ContainsSecond(TSecond second) => secondToFirst.ContainsKey(second);
    }
}
