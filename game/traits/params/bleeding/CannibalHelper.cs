/*
 * Halves the default bleed chance to 0.1, supplies a damage factor of 0.6 and tells which tribes
 * the trait concerns.
 */
namespace Vostle;

public sealed class CannibalHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.1f;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.6f;

    /// <summary>
    /// BAD_HUG has its own pair; any other id that uses this helper gets BEAST and UNDEAD.
    /// </summary>
    public IReadOnlyList<CharacterTribe> GetAffectedTribes(TraitInstance instance) =>
        instance.trait_id == TraitID.BAD_HUG ? [CharacterTribe.HUMAN, CharacterTribe.DEMON] : [CharacterTribe.BEAST, CharacterTribe.UNDEAD];

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
