using Engine;

namespace Vostle;

public static partial class Util
{
    /// <summary>The shared source of choices and shuffles.</summary>
    public static RandomSource random = StartSeed.SourceFor("util");

    static Util() => Host.OnReset(static () => random = StartSeed.SourceFor("util"));

    public static void SetSeed(int seed) => random = new SeededRandom(seed);

    public static int GetRandomSign() => random.NextDouble() >= 0.5 ? -1 : 1;

    public static bool Chance(double probability) => random.NextDouble() <= probability;

    public static T Choose<T>(IReadOnlyList<T> list, RandomSource? rng = null)
    {
        if (list.Count == 0) throw new InvalidOperationException("can't choose from list with no elements");
        return list[(rng ?? random).Next(0, list.Count)];
    }

    /// <summary>Shuffles with one draw for each place, from the last down to the second: saved seeds count on it.</summary>
    public static void Shuffle<T>(IList<T> list, RandomSource? random = null)
    {
        random ??= Util.random;
        for (int n = list.Count; n > 1;)
        {
            int k = random.Next(n--);
            (list[n], list[k]) = (list[k], list[n]);
        }
    }
}
