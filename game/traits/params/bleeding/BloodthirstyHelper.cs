/*
 * Raises the bleed share to 0.12, while bosses keep the inherited 0.08, and supplies a damage
 * factor of 0.7 for the trait.
 */
namespace Vostle;

public sealed class BloodthirstyHelper : BleederHelper
{
    public override float GetBleedDamagePercent(TraitInstance instance) => 0.12f;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.7f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
