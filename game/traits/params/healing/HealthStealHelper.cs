/*
 * Gives the chance, share and cap of a heal, and describes all three.
 */
namespace Vostle;

public sealed class HealthStealHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.25f;

    /// <summary>
    /// A fixed limit, kept apart from GetHealMulti, which does not apply it.
    /// </summary>
    public float GetRelativeHealCap(TraitInstance instance) => 0.3f;

    /// <summary>
    /// Starts at 0.05; an ability part of 0.05 would double it to 0.1.
    /// </summary>
    public float GetHealMulti(TraitInstance instance) => 0.05f + GetAbilityFloat(0.005f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealMulti(instance)),
        ["relative_heal_cap"] = TraitDescriptionFormat.Percent(GetRelativeHealCap(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
