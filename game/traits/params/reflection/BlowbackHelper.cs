/*
 * Gives a fixed resistance, chance and damage multiplier for striking back, and describes them.
 */
namespace Vostle;

public sealed class BlowbackHelper : TraitInstanceHelper
{
    /// <summary>
    /// A resistance of 1 is the whole, shown as a percentage like the other two.
    /// </summary>
    public float GetResistance(TraitInstance instance) => 1;

    public float GetChance(TraitInstance instance) => 0.3f;

    public float GetDamageMulti(TraitInstance instance) => 0.4f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["resistance"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["blowback_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
    };
}
