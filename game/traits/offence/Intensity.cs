/*
 * Multiplies damage dealt by the carrier and answers 1 for other subjects; the helper inherits its
 * description parameters from DamageBoostHelper.
 */
namespace Vostle;

/// <summary>Strikes harder.</summary>
public sealed class Intensity : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<IntensityHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class IntensityHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.1f, instance);
}
