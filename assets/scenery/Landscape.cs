namespace Assets;

/// <summary>The colours of an outdoor world by what they are used for. The shapes of sky, hills, hedges and trees are shared.</summary>
public sealed record Landscape
{
    /// <summary>From the zenith to the horizon.</summary>
    public required uint[] Sky { get; init; }

    public required uint[] Cloud { get; init; }
    public required uint[] Mountain { get; init; }

    /// <summary>Distant silhouettes.</summary>
    public required uint[] Far { get; init; }

    /// <summary>Hedges and whatever else stands as high as the monsters, behind them.</summary>
    public required uint[] Middle { get; init; }

    public required uint[] Leaf { get; init; }
    public required uint[] Bark { get; init; }
    public required uint[] Grass { get; init; }
    public required uint[] Path { get; init; }

    /// <summary>What distant things fade into.</summary>
    public uint Haze => Sky[5];
}
