/*
 * Gives two separate fixed chances, for healing and for "res", and describes both.
 */
namespace Vostle;

public sealed class VitaMachinaHelper : TraitInstanceHelper
{
    public float GetHealChance(TraitInstance instance) => 0.3f;

    /// <summary>
    /// Equal to the heal chance but not linked to it.
    /// </summary>
    public float GetResChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["heal_chance"] = TraitDescriptionFormat.Percent(GetHealChance(instance)),
        ["res_chance"] = TraitDescriptionFormat.Percent(GetResChance(instance)),
    };
}
