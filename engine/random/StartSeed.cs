namespace Engine;

/// <summary>The one number behind all random sources: games started with the same one draw the same numbers.</summary>
public static class StartSeed
{
    public static long Value { get; private set; } = Any();

    private static SeededRandom seeds = new(Value);

    /// <summary>Starts all sources anew. Without a seed, no two games are alike.</summary>
    public static void Set(int? seed)
    {
        Value = seed ?? Any();
        seeds = new(Value);
        EngineRandom.Source = SourceFor("engine");
        CryptoRandom.StandIn = seed is null ? null : SourceFor("crypto");
    }

    /// <summary>The source of something static: it begins alike, whatever else has drawn before.</summary>
    public static SeededRandom SourceFor(string user)
    {
        long seed = Value;
        foreach (char letter in user) seed = seed * 31 + letter;
        return new(seed);
    }

    internal static long Next() => seeds.Next(int.MaxValue);

    private static long Any() => Random.Shared.Next() * 0x10000L;
}
