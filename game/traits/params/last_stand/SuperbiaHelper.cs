/*
 * Adds a fixed pact multiplier to what BleederHelper offers.
 */
namespace Vostle;

public sealed class SuperbiaHelper : BleederHelper
{
    public float GetPactMultiplier(TraitInstance instance) => 0.33f;

    /// <summary>
    /// Starts from a copy of the inherited entries, so those stay.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["pact_percent"] = TraitDescriptionFormat.Percent(GetPactMultiplier(instance)) };
}
