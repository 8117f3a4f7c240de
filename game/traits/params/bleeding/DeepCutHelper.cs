/*
 * Makes for long, mild wounds: a duration of 60 instead of 10 and a self-stab share of 0.05
 * instead of 0.2.
 */
namespace Vostle;

public sealed class DeepCutHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.25f;

    public override float GetBleedDuration(TraitInstance instance) => 60;

    /// <summary>
    /// Only for ordinary victims; bosses stay at the inherited 0.08.
    /// </summary>
    public override float GetBleedDamagePercent(TraitInstance instance) => 0.1f;

    public override float GetSelfStabDamagePercent(TraitInstance instance) => 0.05f;

    public float GetHPThreshold(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["threshold"] = TraitDescriptionFormat.Percent(GetHPThreshold(instance)) };
}
