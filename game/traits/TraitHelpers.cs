/*
 * Gives the odds of each trait rarity and draws one by them.
 */
using Engine;

namespace Vostle;

public static partial class TraitHelpers
{
    public static float ToProbability(TraitRarity rarity) => rarity switch
    {
        TraitRarity.COMMON => 0.75f,
        TraitRarity.UNCOMMON => 0.2f,
        TraitRarity.RARE => 0.05f,
        _ => 0,
    };

    public static TraitRarity GetRandRarity(RandomSource? rng)
    {
        // The limits are running sums, 0.75 and 0.75 + 0.2, so a draw of 0.8 gives UNCOMMON. They
        // must agree with ToProbability.
        double draw = rng?.NextDouble() ?? EngineRandom.Value;
        if (draw < 0.75f) return TraitRarity.COMMON;
        return draw < 0.95f ? TraitRarity.UNCOMMON : TraitRarity.RARE;
    }
}
