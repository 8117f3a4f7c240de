/*
 * Multiplies its carrier's outgoing damage and gives the carrier negative resistance to physical
 * and magical damage alike. The trait decides whom a query concerns, while the helper supplies the
 * figures for both combat and description.
 */
namespace Vostle;

/// <summary>Deals and suffers far more.</summary>
public sealed class GlassCannon : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetResistance(interrogator);

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetResistance(interrogator);

    /// <summary>
    /// Serves both damage types, so they cannot drift apart; anybody but the carrier gets 0.
    /// </summary>
    private float GetResistance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<GlassCannonHelper>().GetResistance(instance) : 0;

    /// <summary>
    /// Needs a Body as well, which the resistance does not; without one the factor is a neutral 1.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && Body != null ? GetHelper<GlassCannonHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class GlassCannonHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1.8f + GetAbilityFloat(0.21f, instance);

    /// <summary>A weakness.</summary>
    public float GetResistance(TraitInstance instance) => -(0.8f + GetAbilityFloat(0.11f, instance));

    /// <summary>
    /// Negated because the resistance lies below zero: -0.8 reaches the text as an increase of 0.8.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["damage_increase"] = TraitDescriptionFormat.Percent(-GetResistance(instance)) };
}
