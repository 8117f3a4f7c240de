/*
 * Supplies fixed numbers and their description text. The damage multiplier of 0.2 leaves a fifth,
 * and the text reads the same getters, so a changed number shows up there by itself.
 */
namespace Vostle;

public sealed class VoodooHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 3;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.2f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
