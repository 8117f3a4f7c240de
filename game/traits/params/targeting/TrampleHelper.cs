/*
 * Supplies a fixed chance and a doubling of damage, and describes both the single and the highest
 * multiplier.
 */
namespace Vostle;

public sealed class TrampleHelper : TraitInstanceHelper
{
    /// <summary>
    /// Exponent of the highest multiplier: 2 to the power of 4 is 16. It affects only the
    /// description.
    /// </summary>
    private const int last_place = 4;

    public float GetChance(TraitInstance instance) => 0.4f;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["max_damage_multi"] = TraitDescriptionFormat.Percent(MathF.Pow(GetDamageMultiplier(instance), last_place)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
