/*
 * A speed multiplier built on 1, and its description.
 */
namespace Vostle;

public sealed class HorseEnergyHelper : TraitInstanceHelper
{
    public float GetSpeedMulti(TraitInstance instance) => GetAbilityFloat(0.01f, instance) + 1;

    /// <summary>
    /// Takes the 1 off again: 1.1 is shown as 0.1.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount_percent"] = TraitDescriptionFormat.Percent(GetSpeedMulti(instance) - 1) };
}
