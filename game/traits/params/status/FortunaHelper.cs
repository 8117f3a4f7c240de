/*
 * Supplies the fixed numbers of a trait that doubles damage, and formats them for its description.
 */
namespace Vostle;

public sealed class FortunaHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 5;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    /// <summary>Of the victim's health, before the misfortune doubles it.</summary>
    public float GetExpiryMultiplier(TraitInstance instance) => 0.2f;

    /// <summary>
    /// The expiry figure is the product of both multipliers, 2 * 0.2 = 0.4 of the victim's health,
    /// so changing either one changes that text too.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["expiry_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance) * GetExpiryMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
    };
}
