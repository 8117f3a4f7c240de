/*
 * Gives a fixed taunt chance and resistance, and the description built from them.
 */
namespace Vostle;

public sealed class ShimmerHelper : TraitInstanceHelper
{
    public float GetTauntChance(TraitInstance instance) => 0.3f;

    public float GetResistance(TraitInstance instance) => 0.25f;

    /// <summary>
    /// The taunt chance goes under the plain key "chance", unlike its getter's name.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetTauntChance(instance)),
    };
}
