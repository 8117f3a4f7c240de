/*
 * Burns for 0.4 of the hit per stab and adds a heal share to the fire's figures.
 */
namespace Vostle;

public sealed class FireBathHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 0.4f;

    /// <summary>Of each stab, for each friend.</summary>
    public float GetHealPercent(TraitInstance instance) => 0.1f;

    /// <summary>
    /// Replaces the base set instead of extending it, so a key added in FireHelper must be added
    /// here too. Three stabs of 0.4 give an additional damage of 1.2.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance)),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealPercent(instance)),
        ["additional_damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance) * GetNumStabs(instance)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
