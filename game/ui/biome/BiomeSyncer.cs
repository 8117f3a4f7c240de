using Engine;

namespace Vostle;

/// <summary>Tells everybody in which biome the party is.</summary>
public sealed class BiomeSyncer : Component
{
    static BiomeSyncer() => Host.OnReset(() => current_biome = BiomeID.INTRO);

    public static BiomeID current_biome = BiomeID.INTRO;
}
