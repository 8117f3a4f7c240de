/*
 * The highest damage multiplier, 1 plus an ability part, and its description.
 */
namespace Vostle;

public sealed class MercilessHelper : TraitInstanceHelper
{
    public float GetMaxDamageMulti(TraitInstance instance) => 1 + GetAbilityFloat(0.2f, instance);

    /// <summary>
    /// Passes the whole multiplier to Boost, the 1 included.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["max_damage_percent"] = TraitDescriptionFormat.Boost(GetMaxDamageMulti(instance)) };
}
