namespace Vostle;

/// <summary>One kind of monster. Monster events change the fields that aren't read-only while they run; every reader sees it at once.</summary>
public sealed class CharacterDef(
    CharacterPersonality personality, CharacterRarity rarity, CharacterTribe tribe, CharacterClass @class,
    int @int, int str, int vit, decimal atk_spd, TraitID ability,
    int first_dimension, GoldDrop gold_drop, CharacterAlliance alliance = CharacterAlliance.NONE)
{
    /// <summary>Saved monsters refer to their kind by this number.</summary>
    public readonly long id = (long)personality;
    public readonly CharacterPersonality personality = personality;
    public readonly CharacterAlliance alliance = alliance;
    public readonly CharacterTribe tribe = tribe;
    public readonly CharacterRarity rarity = rarity;
    public readonly CharacterClass @class = @class;
    public int @int = @int;
    public int str = str;
    public int vit = vit;

    /// <summary>Attacks per second.</summary>
    public decimal atk_spd = atk_spd;
    public GoldDrop gold_drop = gold_drop;
    public readonly IReadOnlyList<LootTableEntry> loot_table = CharacterLoot.Of(rarity, tribe, @class, gold_drop);

    /// <summary>The innate trait.</summary>
    public readonly TraitID ability = ability;
    public readonly bool is_boss = rarity == CharacterRarity.NONE;

    /// <summary>The lowest depth of the regular world in which the kind turns up by chance; -1: never.</summary>
    public int first_dimension = first_dimension;

    internal void Restore(CharacterDef original)
    {
        @int = original.@int;
        str = original.str;
        vit = original.vit;
        atk_spd = original.atk_spd;
        gold_drop = original.gold_drop;
        first_dimension = original.first_dimension;
    }
}
