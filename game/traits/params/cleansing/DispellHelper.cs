/*
 * Supplies a chance of 0.2 plus an ability amount, and a cooldown of 2. It does not derive from
 * CleanserHelper, so changes there do not reach it.
 */
namespace Vostle;

public sealed class DispellHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f + GetAbilityFloat(0.01f, instance);

    public float GetCooldown(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["cooldown"] = GetCooldown(instance).ToString(),
    };
}
