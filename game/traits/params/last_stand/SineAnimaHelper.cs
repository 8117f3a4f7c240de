/*
 * Gives a fixed resistance and a fixed chance, and describes both.
 */
namespace Vostle;

public sealed class SineAnimaHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) => 0.3f;

    public float GetChance(TraitInstance instance) => 0.3f;

    /// <summary>
    /// Both numbers are 0.3 but stand apart, so either can change without the other.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
    };
}
