/*
 * Serves more than one trait, and the trait id decides who is affected: warriors for HAMSTRING,
 * mages for any other id.
 */
namespace Vostle;

public sealed class StunnerHelper : TroubleHelper
{
    public CharacterClass GetAffectedClass(TraitInstance instance) => instance.trait_id == TraitID.HAMSTRING ? CharacterClass.WARRIOR : CharacterClass.MAGE;

    public override float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);

    /// <summary>
    /// Extends a copy of the inherited params; setting by key replaces an entry instead of
    /// throwing.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["affected_class"] = GetAffectedClass(instance) == CharacterClass.WARRIOR ? "warriors" : "mages" };
}
