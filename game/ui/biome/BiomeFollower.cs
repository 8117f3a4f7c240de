using Engine;

namespace Vostle;

/// <summary>Follows the biome of the map on which the party is.</summary>
public abstract class BiomeFollower : Component, IFrame
{
    private BiomeID last_synced_biome = BiomeID.NONE;

    protected override void TurnedOn() => Sync();

    public void Frame(float dt) => Sync();

    private void Sync()
    {
        var biome = BiomeSyncer.current_biome;
        if (biome != last_synced_biome && Apply(BiomeIDHelpers.ToSpriteIndex(biome))) last_synced_biome = biome;
    }

    /// <summary>False when it has nothing for this family of biomes: it keeps its look and asks again.</summary>
    protected abstract bool Apply(int family);
}
