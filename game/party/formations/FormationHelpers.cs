/*
 * Maps a rarity to its chance and its label, and gives formations their picture.
 */
using Engine;

namespace Vostle;

/// <summary>Chance, name and picture of formations.</summary>
public static class FormationHelpers
{
    /// <summary>
    /// From 1 in 1,000 for common to 1 in 100,000 for legendary; NONE gets no chance.
    /// </summary>
    public static double ToProbability(FormationRarity droprate) => droprate switch
    {
        FormationRarity.COMMON => 0.001,
        FormationRarity.RARE => 0.0002,
        FormationRarity.EPIC => 0.00004,
        FormationRarity.LEGENDARY => 0.00001,
        _ => 0,
    };

    public static string ToLocalizedName(FormationRarity droprate) => droprate switch
    {
        FormationRarity.COMMON => "BASIC",
        FormationRarity.RARE => "MODERATE",
        FormationRarity.EPIC => "ADVANCED",
        FormationRarity.LEGENDARY => "COMPLEX",
        _ => "",
    };

    /// <summary>
    /// One picture serves every formation, so a null def gets it, too.
    /// </summary>
    public static Sprite? GetSprite(FormationDef? def) => AtlasProvider.Get("drops_atlas", "formations_drop");
}
