/*
 * Looks up how strong a formation is and words that for its description. The helpers draw on
 * effect_parm_0 of the formation's definition; each overrides one multiplier getter and leaves the
 * others at the neutral 1. The effect classes ask the shared table in FormationEffectHelpers for
 * the factor, and FormationInstance.GetLocalizedDescription asks it for the parameters of the
 * text.
 */
using System.Globalization;

namespace Vostle;

/// <summary>The numbers of one effect, for fights and for texts.</summary>
public abstract class FormationEffectHelper
{
    public virtual Dictionary<string, object> GetDescriptionParams(FormationInstance formation) => [];
    public virtual float GetAttackMultiplier(FormationInstance formation) => 1;
    public virtual float GetCritDamageMultiplier(FormationInstance formation) => 1;
    public virtual float GetDefenseMultiplier(FormationInstance formation) => 1;
    public virtual float GetAttackSpeedMultiplier(FormationInstance formation) => 1;

    /// <summary>
    /// Needs a formation_def_id from 0 to below the count of defs; for others the lookup gives null
    /// and reading the strength throws.
    /// </summary>
    protected static float GetMultiplier(FormationInstance formation) => FormationDefStore.Get(formation.formation_def_id)!.effect_parm_0;

    /// <summary>
    /// Gives the percentage above 100, so 1.05 becomes 5. The invariant culture keeps the decimal
    /// point the same whatever the system's language.
    /// </summary>
    protected static Dictionary<string, object> Describe(FormationInstance formation, string format) =>
        new() { ["percent_bonus"] = (GetMultiplier(formation) * 100f - 100f).ToString(format, CultureInfo.InvariantCulture) };
}

public sealed class FormationAttackEffectHelper : FormationEffectHelper
{
    public override Dictionary<string, object> GetDescriptionParams(FormationInstance formation) => Describe(formation, "N0");
    public override float GetAttackMultiplier(FormationInstance formation) => GetMultiplier(formation);
}

public sealed class FormationDefenseEffectHelper : FormationEffectHelper
{
    /// <summary>
    /// The weakest defence factor, 1.005, is half a percent, so one decimal is kept and the text
    /// gets 0.5. Whole numbers still show without a decimal.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(FormationInstance formation) => Describe(formation, "0.#");
    public override float GetDefenseMultiplier(FormationInstance formation) => GetMultiplier(formation);
}

public sealed class FormationCritDamageEffectHelper : FormationEffectHelper
{
    public override Dictionary<string, object> GetDescriptionParams(FormationInstance formation) => Describe(formation, "N0");
    public override float GetCritDamageMultiplier(FormationInstance formation) => GetMultiplier(formation);
}

public sealed class FormationAttackSpeedEffectHelper : FormationEffectHelper
{
    public override Dictionary<string, object> GetDescriptionParams(FormationInstance formation) => Describe(formation, "N0");
    public override float GetAttackSpeedMultiplier(FormationInstance formation) => GetMultiplier(formation);
}

public static class FormationEffectHelpers
{
    /// <summary>
    /// The helpers keep no state, so one of each serves all formations. NONE has no entry, and
    /// indexing with it throws.
    /// </summary>
    public static readonly IReadOnlyDictionary<FormationEffectID, FormationEffectHelper> helpers = new Dictionary<FormationEffectID, FormationEffectHelper>
    {
        [FormationEffectID.ATTACK] = new FormationAttackEffectHelper(),
        [FormationEffectID.DEF] = new FormationDefenseEffectHelper(),
        [FormationEffectID.CRIT_DMG] = new FormationCritDamageEffectHelper(),
        [FormationEffectID.ATTACK_SPEED] = new FormationAttackSpeedEffectHelper(),
    };
}
