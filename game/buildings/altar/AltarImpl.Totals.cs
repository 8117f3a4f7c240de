using System.Globalization;

namespace Vostle;

/// <summary>What all claimed tributes give together, as it counts in fights.</summary>
public partial class AltarImpl
{
    /// <summary>In percent.</summary>
    /// <param name="next">What it will be with that one, too.</param>
    public double GetTotal(TributeEffectID kind, TributeDef? next = null)
    {
        float product = 1;
        foreach (int id in next == null ? effects_cache.Keys : effects_cache.Keys.Append(next.id))
            if (TributeDefStore.Get(id) is { } tribute && tribute.effect_id == kind)
                product *= kind == TributeEffectID.DEF ? 1 - BuildingBoosts.AltarDefenceFactor() * (tribute.effect_parm_0 - 1) : tribute.effect_parm_0;
        float gain = kind switch
        {
            TributeEffectID.DEF => 1 - product,
            TributeEffectID.ATTACK_SPEED => product - 1,
            _ => BuildingBoosts.Altar(product) - 1,
        };
        return gain * 100;
    }

    /// <summary>"4.5", and whole from ten on.</summary>
    private static string Write(double percent) => Math.Round(percent, percent < 10 ? 1 : 0, MidpointRounding.AwayFromZero).ToString("#,0.#", CultureInfo.InvariantCulture);

    public string WriteTotal(TributeEffectID kind) => Write(GetTotal(kind));

    /// <summary>What one that isn't claimed yet adds to the others: the altar's levels make it more than its own number.</summary>
    public string DescribeGain(TributeDef tribute) =>
        TributeDef.Describe(tribute.effect_id, new() { ["percent_bonus"] = Write(GetTotal(tribute.effect_id, tribute) - GetTotal(tribute.effect_id)) });

    /// <summary>One line for each kind that has been claimed.</summary>
    public string DescribeTotals() =>
        string.Join('\n', effect_factory.Keys.Where(kind => GetTotal(kind) > 0).Select(kind => TributeDef.Describe(kind, new() { ["percent_bonus"] = WriteTotal(kind) })));
}
