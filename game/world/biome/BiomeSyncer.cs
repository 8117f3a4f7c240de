using Engine;

namespace Vostle;

/// <summary>Tells everybody in which biome the party is.</summary>
public sealed class BiomeSyncer : Component
{
    private static BiomeSyncer? known;

    private readonly List<BiomeSynced> syncables = [];
    private BiomeID last_synced_biome = BiomeID.NONE;

    static BiomeSyncer() => Host.OnReset(() => (current_biome, known) = (BiomeID.INTRO, null));

    /// <summary>The biome of the map on which the party is.</summary>
    public static BiomeID current_biome
    {
        get;
        internal set
        {
            field = value;
            BiomeFollower.CurrentFamily = BiomeIDHelpers.ToSpriteIndex(value);
        }
    } = BiomeID.INTRO;

    public static BiomeSyncer instance
    {
        get
        {
            if (!known.Exists()) known = Objects.Find<BiomeSyncer>() ?? Templates.Place(new("biome_syncer") { new BiomeSyncer() }).Get<BiomeSyncer>()!;
            return known;
        }
    }

    protected override void Started()
    {
        if (VostleUtil.GetWorld() is not { } world) return;
        if (world.GetCurrentChunk().OrNone() is { } chunk) Handle_On_Change_Chunk(chunk, chunk.idx.distance_idx);
        world.on_change_chunk += Handle_On_Change_Chunk;
    }

    public void Register(BiomeSynced syncable)
    {
        syncables.Add(syncable);
        syncable.SetBiome(last_synced_biome);
    }

    public void Unregister(BiomeSynced syncable) => syncables.Remove(syncable);

    public void Handle_On_Change_Chunk(WorldChunk chunk, int previous_distance)
    {
        var biome = chunk.GetBiome();
        if (biome == last_synced_biome) return;
        foreach (var syncable in syncables.ToArray()) syncable.SetBiome(biome);
        last_synced_biome = current_biome = biome;
    }
}
