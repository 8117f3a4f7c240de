/*
 * Supplies the numbers for StreakTrait, which counts the kills and ends the streak after 30
 * seconds without one.
 */
namespace Vostle;

/// <summary>Kill after kill it strikes harder.</summary>
public sealed class KillingStreak : StreakTrait;

public sealed class KillingStreakHelper : StreakHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.01f + GetAbilityFloat(0.005f, instance);

    /// <summary>
    /// Caps what is added, not the whole factor. With 0.01 per kill and a cap of 1, damage doubles
    /// at 100 kills and grows no further.
    /// </summary>
    public override float GetDamageMultiCap(TraitInstance instance) => 1 + GetAbilityFloat(0.1f, instance);

    public override float GetDuration(TraitInstance instance) => 30;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["damage_cap_percent"] = TraitDescriptionFormat.Boost(GetDamageMultiCap(instance)),
    };
}
