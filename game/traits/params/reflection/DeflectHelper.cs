/*
 * Gives a chance that ability raises above 0.05, a fixed reduction and a limit on damage, and
 * describes them.
 */
namespace Vostle;

public sealed class DeflectHelper : TraitInstanceHelper
{
    /// <summary>
    /// An ability part of 0.1 would give 0.15; no upper limit is applied here.
    /// </summary>
    public float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);

    public float GetReduction(TraitInstance instance) => 0.5f;

    /// <summary>Of the attacker's health.</summary>
    public float GetMaxDamageMulti(TraitInstance instance) => 0.6f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["max_damage_percent"] = TraitDescriptionFormat.Percent(GetMaxDamageMulti(instance)),
        ["reduction"] = TraitDescriptionFormat.Percent(GetReduction(instance)),
    };
}
