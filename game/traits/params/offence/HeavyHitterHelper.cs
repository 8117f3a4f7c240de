/*
 * Overrides the critical damage multiplier and describes it.
 */
namespace Vostle;

public sealed class HeavyHitterHelper : TraitInstanceHelper
{
    /// <summary>
    /// The 1 keeps critical damage unchanged when the ability part is zero.
    /// </summary>
    public override float GetCritDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.1f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["crit_damage_multi"] = TraitDescriptionFormat.Multiplier(GetCritDamageMultiplier(instance)) };
}
