/*
 * Trades a higher damage multiplier for a negative resistance, both moved by ability.
 */
namespace Vostle;

public sealed class GlassCannonHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1.8f + GetAbilityFloat(0.21f, instance);

    /// <summary>A weakness.</summary>
    public float GetResistance(TraitInstance instance) => -(0.8f + GetAbilityFloat(0.11f, instance));

    /// <summary>
    /// Turns the sign back, so a resistance of -0.8 is shown as 0.8 more damage taken.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["damage_increase"] = TraitDescriptionFormat.Percent(-GetResistance(instance)) };
}
