/*
 * Describes the heal bonus that HealBonusHelper works out from the subject's intelligence.
 */
namespace Vostle;

public sealed class HolySpiritHelper : HealBonusHelper
{
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = NumberAbbreviator.Suffix(GetHealBonus(instance, subject), 3) };
}
