namespace Vostle;

/// <summary>A run of maps that look alike. The alternatives in <see cref="chunks"/> differ only in length, so the first one speaks for all.</summary>
public sealed class WorldSegmentDef(int length, params WorldChunkDef[] chunks)
{
    public readonly BiomeID biome = chunks[0].biome;
    public readonly int length = length;
    public readonly IReadOnlyList<WorldChunkDef> chunks = chunks;
}
