/*
 * Supplies the boost for each potion and the cap on the damage factor.
 */
namespace Vostle;

public sealed class AddictHelper : TraitInstanceHelper
{
    public float GetBoostPerPotion(TraitInstance instance) => 0.25f + GetAbilityFloat(0.01f, instance);

    /// <summary>
    /// Only states the limit; GetBoostPerPotion does not apply it, so whoever adds up the boosts
    /// must.
    /// </summary>
    public float GetMaxDamageMultiplier(TraitInstance instance) => 5;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetBoostPerPotion(instance)),
        ["damage_cap"] = TraitDescriptionFormat.Multiplier(GetMaxDamageMultiplier(instance)),
    };
}
