using Engine;

namespace Vostle;

/// <summary>
/// The light on the scenery. A day goes by while the party walks through the forest, a night in the city, which is painted in its evening, and
/// another in the swamp.
/// </summary>
public static class Daylight
{
    /// <summary>Maps on which the light stays the same.</summary>
    private const int maps_per_hour = 2;
    /// <summary>Scenery whose sorting layer is lower is far away.</summary>
    private const int horizon = -10;

    /// <summary>Morning, noon, a golden afternoon, sunset, dusk and night: of what is far away, and of what is near.</summary>
    private static readonly (Rgba Far, Rgba Near)[] day =
    [
        (new(1, 0.95f, 0.96f), new(1, 0.98f, 0.97f)), (Rgba.White, Rgba.White), (new(1, 0.91f, 0.93f), new(1, 0.95f, 0.88f)),
        (new(1, 0.74f, 0.9f), new(1, 0.86f, 0.78f)), (new(0.78f, 0.66f, 0.88f), new(0.86f, 0.8f, 0.92f)),
        (new(0.46f, 0.54f, 0.82f), new(0.62f, 0.68f, 0.88f)),
    ];

    /// <summary>Evening, afterglow, dusk, night, and the first light.</summary>
    private static readonly (Rgba Far, Rgba Near)[] night =
    [
        (Rgba.White, Rgba.White), (new(1, 0.8f, 0.84f), new(1, 0.91f, 0.88f)), (new(0.8f, 0.7f, 0.92f), new(0.88f, 0.83f, 0.95f)),
        (new(0.5f, 0.56f, 0.86f), new(0.68f, 0.72f, 0.92f)), (new(0.8f, 0.86f, 1), new(0.9f, 0.94f, 1)),
    ];

    /// <summary>Yellow mist, a red evening, moonlight, and a cool morning.</summary>
    private static readonly (Rgba Far, Rgba Near)[] mists =
    [
        (Rgba.White, Rgba.White), (new(1, 0.82f, 0.78f), new(1, 0.9f, 0.86f)),
        (new(0.55f, 0.66f, 0.9f), new(0.7f, 0.78f, 0.95f)), (new(0.84f, 0.96f, 1), new(0.92f, 0.98f, 1)),
    ];

    public static Rgba On(WorldChunk chunk, ChunkResidentDef thing)
    {
        if (chunk.idx is not { world_id: WorldID.REGULAR, distance_idx: > 0 and var distance }) return Rgba.White;
        var hours = chunk.GetBiome() switch
        {
            BiomeID.FOREST or BiomeID.FOREST_BOSS => day,
            BiomeID.CITY or BiomeID.CITY_BOSS => night,
            BiomeID.SWAMP or BiomeID.SWAMP_BOSS => mists,
            _ => null,
        };
        if (hours == null) return Rgba.White;
        var (far, near) = hours[(distance / maps_per_hour + 1) % hours.Length];
        return thing.sorting_layer < horizon ? far : near;
    }
}
