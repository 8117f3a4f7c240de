/*
 * Pairs the inherited heal bonus with an interval that shortens in steps as the level rises.
 */
namespace Vostle;

/// <summary>
/// Each bound belongs to the next step: level 9 gives 3, level 10 gives 2.6, level 20 gives 1.8.
/// </summary>
public sealed class HealingAuraHelper : HealBonusHelper
{
    /// <summary>What is innate works slowly, though strongly.</summary>
    public float GetHealInterval(TraitInstance trait, CharacterInstance character) => trait.level switch
    {
        < 10 => 3,
        < 15 => 2.6f,
        < 20 => 2.3f,
        _ => 1.8f,
    };

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["amount"] = NumberAbbreviator.Suffix(GetHealBonus(instance, subject), 3),
        ["interval"] = GetHealInterval(instance, subject).ToString(),
    };
}
