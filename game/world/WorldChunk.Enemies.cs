using Engine;

namespace Vostle;

public partial class WorldChunk
{
    public readonly List<WorldParty> parties = [];
    public int num_forced_spawns;

    public List<WorldParty> GetParties() => parties;

    public void GenerateCharacters() { }

    public Difficulty GetDifficulty(CharacterDef character_def) => default!;

    /// <summary>The rarity of the next enemy on a map at this distance.</summary>
    public static CharacterRarity GetCharacterRarityToSpawn(int chunk_idx) => CharacterRarity.COMMON;

    public static CharacterDef? GetRandomPossibleCharacter(WorldChunkDef def, Gachapon rarity_box, int dimension_idx, RandomSource rng) => null;
}
