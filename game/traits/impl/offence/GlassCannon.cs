/*
 * Gives its bearer a damage multiplier and, through one private method, the same resistance
 * against blows and magic; other characters get the neutral 1 and 0.
 */
namespace Vostle;

/// <summary>Deals and suffers far more.</summary>
public sealed class GlassCannon : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetResistance(interrogator);

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetResistance(interrogator);

    private float GetResistance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<GlassCannonHelper>().GetResistance(instance) : 0;

    /// <summary>
    /// Without a body, the bearer too gets a multiplier of 1.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && Body != null ? GetHelper<GlassCannonHelper>().GetDamageMultiplier(instance) : 1;
}
