/*
 * Supplies a chance of 0.2 plus an ability term and a fixed cooldown of 2, and formats both for
 * the description.
 */
namespace Vostle;

public sealed class CureHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance) + 0.2f;

    public float GetCooldown(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["cooldown"] = GetCooldown(instance).ToString(),
    };
}
