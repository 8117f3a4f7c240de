/*
 * Supplies the chance, duration and damage factor of the trait, all fixed.
 */
namespace Vostle;

public sealed class HeavyWavesHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 4;

    /// <summary>
    /// A factor, not an addition: 3 goes to the percent format as it is, without taking 1 off.
    /// </summary>
    public float GetDamageMulti(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
