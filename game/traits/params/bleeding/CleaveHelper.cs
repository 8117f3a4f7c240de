/*
 * Trades a bleed chance of 0.1 and a damage factor of 0.5 for a heal share of 0.25.
 */
namespace Vostle;

public sealed class CleaveHelper : BleederHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.5f;

    public override float GetBleedChance(TraitInstance instance) => 0.1f;

    public float GetHealMulti(TraitInstance instance) => 0.25f;

    /// <summary>
    /// Starts from a copy of the bleed parameters, so the overridden chance shows up there without
    /// being set again.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject))
        {
            ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
            ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealMulti(instance)),
        };
}
