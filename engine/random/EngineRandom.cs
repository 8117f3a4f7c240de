namespace Engine;

/// <summary>The shared source of trait chances, effects and new seeds.</summary>
public static class EngineRandom
{
    private const int Steps = 1 << 24;

    /// <summary>Can be replaced, so that a test steers the draws.</summary>
    public static RandomSource Source { get; set; } = StartSeed.SourceFor("engine");

    /// <summary>From 0 to 1, both ends possible.</summary>
    public static float Value => Source.Next(Steps + 1) / (float)Steps;

    /// <summary>Both ends possible, in either order.</summary>
    public static float Range(float a, float b) => (float)(a + ((double)b - a) * Value);

    /// <summary>From <paramref name="min"/> to <paramref name="max"/> - 1.</summary>
    public static int Range(int min, int max) => Source.Next(min, max);
}
