namespace Engine;

/// <summary>Whatever draws numbers. A test that wants to steer the draws derives its own.</summary>
public abstract class RandomSource
{
    /// <summary>From 0 to below 1.</summary>
    public abstract double NextDouble();

    /// <summary>From 0 to <paramref name="max"/> - 1, and 0 when <paramref name="max"/> is 0.</summary>
    public int Next(int max) => Next(0, max);

    /// <summary>From <paramref name="min"/> to <paramref name="max"/> - 1.</summary>
    public int Next(int min, int max)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(max, min);
        return (int)(min + (long)(NextDouble() * ((long)max - min)));
    }
}
