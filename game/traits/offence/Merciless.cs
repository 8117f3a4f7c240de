/*
 * Grows the carrier's damage in step with the share of hp the victim has lost.
 */
namespace Vostle;

/// <summary>The worse the victim's wounds, the harder it strikes.</summary>
public sealed class Merciless : TraitImpl
{
    /// <summary>
    /// With a maximum of 1, a victim at full hp gives 1, at half 1.5 and at a quarter 1.75. The
    /// cast keeps the division fractional even for integers.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) => subject != character ? 1
        : 1 + GetHelper<MercilessHelper>().GetMaxDamageMulti(instance) * (1 - victim.hp / (float)victim.max_hp);
}

public sealed class MercilessHelper : TraitInstanceHelper
{
    public float GetMaxDamageMulti(TraitInstance instance) => 1 + GetAbilityFloat(0.2f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["max_damage_percent"] = TraitDescriptionFormat.Boost(GetMaxDamageMulti(instance)) };
}
