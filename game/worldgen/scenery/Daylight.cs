using Engine;

namespace Vostle;

/// <summary>The forest is the first and longest land: a day goes by while the party walks through it.</summary>
public static class Daylight
{
    private const int maps_per_hour = 2, horizon = -10;

    /// <summary>Morning, noon, a golden afternoon, sunset, dusk and night: of what is far away, and of what is near.</summary>
    private static readonly (Rgba Far, Rgba Near)[] hours =
    [
        (new(1, 0.95f, 0.96f), new(1, 0.98f, 0.97f)), (Rgba.White, Rgba.White), (new(1, 0.91f, 0.93f), new(1, 0.95f, 0.88f)),
        (new(1, 0.74f, 0.9f), new(1, 0.86f, 0.78f)), (new(0.78f, 0.66f, 0.88f), new(0.86f, 0.8f, 0.92f)), (new(0.46f, 0.54f, 0.82f), new(0.62f, 0.68f, 0.88f)),
    ];

    public static Rgba On(WorldChunk chunk, ChunkResidentDef thing)
    {
        if (chunk.idx is not { world_id: WorldID.REGULAR, distance_idx: > 0 and var distance } || chunk.GetBiome() is not (BiomeID.FOREST or BiomeID.FOREST_BOSS)) return Rgba.White;
        var (far, near) = hours[(distance / maps_per_hour + 1) % hours.Length];
        return thing.sorting_layer < horizon ? far : near;
    }
}
