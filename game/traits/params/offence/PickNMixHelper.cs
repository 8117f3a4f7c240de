/*
 * Gives a damage boost from ability alone, and describes it both singly and at its highest.
 */
namespace Vostle;

public sealed class PickNMixHelper : TraitInstanceHelper
{
    /// <summary>
    /// Serves only the "max_boost" text: a boost of 0.07 gives 0.28.
    /// </summary>
    private const int most_tribes = 4;

    public override float GetDamageMultiplier(TraitInstance instance) => GetAbilityFloat(0.0175f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Boost(GetDamageMultiplier(instance)),
        ["max_boost"] = TraitDescriptionFormat.Boost(most_tribes * GetDamageMultiplier(instance)),
    };
}
