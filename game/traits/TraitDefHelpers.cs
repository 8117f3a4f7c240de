namespace Vostle;

public static class TraitDefHelpers
{
    public static string ToCharacter(TraitRarity rarity) => rarity switch
    {
        TraitRarity.COMMON => "C",
        TraitRarity.UNCOMMON => "U",
        TraitRarity.RARE => "R",
        _ => "N",
    };

    /// <summary>The tag beside a trait: "(C)", or "(C,W)" when only warriors learn it.</summary>
    public static string GetMetaString(TraitDef def) => def.@class == CharacterClass.NONE
        ? $"({ToCharacter(def.rarity)})"
        : $"({ToCharacter(def.rarity)},{def.@class.ToString()[0]})";
}
