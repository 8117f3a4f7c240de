/*
 * Gives a fixed chance and the multiplier for returned damage, and describes both.
 */
namespace Vostle;

public sealed class CasusBelliHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.3f;

    /// <summary>
    /// At 1 the full amount is returned; 0.5 would return half.
    /// </summary>
    public float GetDamageMulti(TraitInstance instance) => 1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["return_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
    };
}
