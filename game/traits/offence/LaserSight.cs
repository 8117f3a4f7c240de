/*
 * Scales the amount of each critical hit passed to it, whoever the interrogator is, by a factor
 * from the helper.
 */
namespace Vostle;

/// <summary>All critical hits of the party are worse.</summary>
public sealed class LaserSight : TraitImpl
{
    /// <summary>
    /// Does not look at the interrogator, so the caller decides whose hits come through here.
    /// </summary>
    public override Damage CritDamageFilter(Damage crit_damage, CharacterInstance interrogator)
    {
        crit_damage.amount *= GetHelper<LaserSightHelper>().GetCritDamageMultiplier(instance);
        return crit_damage;
    }
}

public sealed class LaserSightHelper : TraitInstanceHelper
{
    /// <summary>
    /// An ability amount of 0 gives 1, which changes nothing.
    /// </summary>
    public override float GetCritDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.05f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["crit_damage_multi"] = TraitDescriptionFormat.Multiplier(GetCritDamageMultiplier(instance)) };
}
