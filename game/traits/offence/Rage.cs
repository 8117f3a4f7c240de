/*
 * Grows the carrier's damage in step with the share of hp it has lost itself; the victim plays no
 * part.
 */
namespace Vostle;

/// <summary>The worse its own wounds, the harder it strikes.</summary>
public sealed class Rage : TraitImpl
{
    /// <summary>
    /// With a maximum of 1, full hp gives 1 and a quarter gives 1.75. The cast keeps the division
    /// fractional.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) => subject != character ? 1
        : 1 + GetHelper<RageHelper>().GetMaxDamageMulti(instance) * (1 - character.hp / (float)character.max_hp);
}

public sealed class RageHelper : TraitInstanceHelper
{
    public float GetMaxDamageMulti(TraitInstance instance) => 1 + GetAbilityFloat(0.2f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_percent"] = TraitDescriptionFormat.Boost(GetMaxDamageMulti(instance)) };
}
