/*
 * Maps each tribute effect to the one multiplier it changes and to the number in its description.
 * The base class answers 1 to every multiplier and gives no text parameters; each derived helper
 * overrides one multiplier with the tribute's effect_parm_0 and writes the same value as a
 * percentage. The helpers hold no state, so a single shared instance per effect serves all
 * tributes through the dictionary at the end.
 */
using System.Globalization;

namespace Vostle;

/// <summary>What a kind of tribute multiplies, and how its text puts that.</summary>
public class TributeEffectHelper
{
    public virtual Dictionary<string, string> GetDescriptionParams(TributeDef tribute) => [];

    /// <summary>
    /// 1 is neutral for a factor, so a helper leaves alone whatever it does not override.
    /// </summary>
    public virtual float GetAttackMultiplier(TributeDef tribute) => 1;
    public virtual float GetCritDamageMultiplier(TributeDef tribute) => 1;
    public virtual float GetDefenseMultiplier(TributeDef tribute) => 1;
    public virtual float GetAttackSpeedMultiplier(TributeDef tribute) => 1;

    /// <summary>Half a step goes up: 2.5 is written as 3.</summary>
    protected static Dictionary<string, string> Percent(TributeDef tribute, int decimals)
    {
        // Takes off the base of 100 so that only the gain is left: 1.08 becomes 8.
        float percent = tribute.effect_parm_0 * 100 - 100;
        // The format drops an empty decimal, so 2.0 is written as 2, and the invariant culture
        // keeps the point in every language. 1.0075 with one decimal becomes 0.8.
        return new() { ["percent_bonus"] = MathF.Round(percent, decimals, MidpointRounding.AwayFromZero).ToString("#,0.#", CultureInfo.InvariantCulture) };
    }
}

public sealed class TributeAttackEffectHelper : TributeEffectHelper
{
    public override Dictionary<string, string> GetDescriptionParams(TributeDef tribute) => Percent(tribute, 0);

    public override float GetAttackMultiplier(TributeDef tribute) => tribute.effect_parm_0;
}

public sealed class TributeDefenseEffectHelper : TributeEffectHelper
{
    /// <summary>
    /// Needs the decimal: the three lowest defence multipliers, 1.005, 1.0075 and 1.01, would all
    /// read as 1 without it.
    /// </summary>
    public override Dictionary<string, string> GetDescriptionParams(TributeDef tribute) => Percent(tribute, 1);

    public override float GetDefenseMultiplier(TributeDef tribute) => tribute.effect_parm_0;
}

public sealed class TributeCritDamageEffectHelper : TributeEffectHelper
{
    public override Dictionary<string, string> GetDescriptionParams(TributeDef tribute) => Percent(tribute, 0);

    public override float GetCritDamageMultiplier(TributeDef tribute) => tribute.effect_parm_0;
}

public sealed class TributeAttackSpeedEffectHelper : TributeEffectHelper
{
    /// <summary>
    /// Only the text is rounded. A multiplier of 1.015 is described as 2 percent but applied as
    /// 1.015.
    /// </summary>
    public override Dictionary<string, string> GetDescriptionParams(TributeDef tribute) => Percent(tribute, 0);

    public override float GetAttackSpeedMultiplier(TributeDef tribute) => tribute.effect_parm_0;
}

public static class TributeEffectHelpers
{
    /// <summary>
    /// Read by indexer, which throws for a missing key. NONE has no entry, and a new effect needs
    /// one here before a tribute can use it.
    /// </summary>
    public static readonly IReadOnlyDictionary<TributeEffectID, TributeEffectHelper> helpers = new Dictionary<TributeEffectID, TributeEffectHelper>
    {
        [TributeEffectID.ATTACK]       = new TributeAttackEffectHelper(),
        [TributeEffectID.DEF]          = new TributeDefenseEffectHelper(),
        [TributeEffectID.CRIT_DMG]     = new TributeCritDamageEffectHelper(),
        [TributeEffectID.ATTACK_SPEED] = new TributeAttackSpeedEffectHelper(),
    };
}
