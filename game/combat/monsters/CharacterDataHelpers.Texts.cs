/*
 * Turns kinds, tribes, alliances and rarities into names and colours for display. Alliance names
 * are parsed as world names, so each alliance but NONE needs a WorldID of the same name, or the
 * parse throws.
 */
using Engine;

namespace Vostle;

public static partial class CharacterDataHelpers
{
    public static string GetLocalizedString(CharacterPersonality personality)
    {
        string name = personality.ToString();
        // Dummies of all rarities share two text keys, one for the lesser and one for the greater.
        if (IsDummy(personality)) name = name.Contains("LESSER_") ? "LESSER_DUMMY" : "GREATER_DUMMY";
        return Texts.Get(name + "_NAME");
    }

    /// <summary>Its name and rarity, and its innate trait in words.</summary>
    public static string Explain(CharacterPersonality personality)
    {
        // A throwaway monster, needed because the trait explains itself through its bearer. Being
        // clean, it draws no traits, but its stats are still rolled, which uses up numbers from
        // EngineRandom.
        var monster = new CharacterInstance(0, CharacterDefStore.Get(personality), true, 1, null);
        return $"{GetLocalizedString(personality)} ({monster.def.rarity})" + (monster.ability is { } trait ? "\n" + trait.Explain(monster) : "");
    }

    public static string GetLocalizedString(CharacterTribe tribe) => tribe.ToString();

    /// <summary>An alliance is called like the world it comes from.</summary>
    public static string GetLocalizedString(CharacterAlliance alliance) => alliance == CharacterAlliance.NONE
        ? "NONE"
        : WorldIDHelpers.GetLocalizedString(Enum.Parse<WorldID>(alliance.ToString()));

    public static Rgba ToColor(CharacterRarity rarity) => rarity switch
    {
        CharacterRarity.COMMON => Rgba.Bytes(96, 96, 96),
        CharacterRarity.RARE => Rgba.Bytes(138, 150, 31),
        CharacterRarity.EPIC => Rgba.Bytes(65, 92, 210),
        CharacterRarity.LEGENDARY => Rgba.Bytes(209, 133, 30),
        CharacterRarity.MASTER => Rgba.Bytes(113, 68, 255),
        _ => Rgba.White,
    };

    /// <summary>The colour as the tags of texts name it.</summary>
    public static string ToHex(Rgba color) => $"{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}";

    /// <summary>
    /// Clamping keeps each part within two hex digits; 0.5 becomes 128, or 80 in hex.
    /// </summary>
    private static int ToByte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
