/*
 * Gives a damage multiplier from ability alone and a fixed limit, and describes both.
 */
namespace Vostle;

public sealed class WeaselHelper : TraitInstanceHelper
{
    /// <summary>
    /// Has no base, so without an ability part it is zero; the limit is not applied here.
    /// </summary>
    public override float GetDamageMultiplier(TraitInstance instance) => GetAbilityFloat(0.05f, instance);

    /// <summary>Of the attacker's health.</summary>
    public float GetMaxDamageMulti(TraitInstance instance) => 0.6f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["max_damage_percent"] = TraitDescriptionFormat.Percent(GetMaxDamageMulti(instance)),
    };
}
