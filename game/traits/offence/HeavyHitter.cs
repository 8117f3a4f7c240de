/*
 * Scales the amount of a critical hit when the carrier deals it; other characters' hits pass
 * through untouched.
 */
namespace Vostle;

/// <summary>Its critical hits are worse.</summary>
public sealed class HeavyHitter : TraitImpl
{
    public override Damage CritDamageFilter(Damage crit_damage, CharacterInstance interrogator)
    {
        if (interrogator == character) crit_damage.amount *= GetHelper<HeavyHitterHelper>().GetCritDamageMultiplier(instance);
        // Returned so that the change reaches the caller even if Damage is a value type.
        return crit_damage;
    }
}

public sealed class HeavyHitterHelper : TraitInstanceHelper
{
    /// <summary>
    /// Starts from 1, so an ability amount of 0 leaves the hit as it was.
    /// </summary>
    public override float GetCritDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.1f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["crit_damage_multi"] = TraitDescriptionFormat.Multiplier(GetCritDamageMultiplier(instance)) };
}
