namespace Vostle;

/// <summary>One possible look of a map.</summary>
public sealed class WorldChunkDef
{
    public BiomeID biome;
    public float length = 1;

    /// <summary>Fixed enemy parties, one of which each party of the map is. None: enemies come by chance.</summary>
    public IReadOnlyList<IReadOnlyList<CharacterSpecialization>> parties = [];

    /// <summary>Where enemies that come by chance are drawn from: tribes in the regular world, alliances in event worlds.</summary>
    public IReadOnlyList<CharacterTribe> tribes = [];
    public IReadOnlyList<CharacterAlliance> alliances = [];
    public bool is_outpost;
}
