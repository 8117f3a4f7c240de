/*
 * Lowers the bleed chance to 0.1 and adds a damage factor of 0.5, which the description shows
 * beside the inherited figures.
 */
namespace Vostle;

public sealed class JellyWhipHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.1f;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
