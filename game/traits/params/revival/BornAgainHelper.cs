/*
 * Gives a chance and a damage multiplier that both draw on ability, and describes them.
 */
namespace Vostle;

public sealed class BornAgainHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);

    /// <summary>
    /// Starts at 1.2, whereas the chance has no base of its own.
    /// </summary>
    public override float GetDamageMultiplier(TraitInstance instance) => 1.2f + GetAbilityFloat(0.04f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)),
    };
}
