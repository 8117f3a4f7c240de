/*
 * Narrows SharedHealer to members of the owner's own tribe, with a budget half as large again and
 * a damage multiplier of 0.6.
 */
namespace Vostle;

/// <summary>Heals more, but only its own tribe.</summary>
public sealed class OptimizedHeal : SharedHealer
{
    protected override bool Helps(CharacterInstance member) => member.def.tribe == character.def.tribe;
}

public sealed class OptimizedHealHelper : HealBonusHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.6f;

    /// <summary>
    /// Multiplies before cutting off the fraction: 10.7 becomes 16.05 and then 16, where cutting
    /// first would give 15.
    /// </summary>
    public override long GetHealBonus(TraitInstance trait, CharacterInstance character) => (long)(1.5f * GetBalancedHeal(trait, character));

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["tribe"] = subject.def.tribe.ToString(),
        ["heal_amount"] = NumberAbbreviator.Suffix(GetHealBonus(instance, subject), 3),
    };
}
