/*
 * Spends SharedHealer's heal budget on any party member, as Helps stays at its default, and pays
 * for it with a damage multiplier of 0.5 from HealerHelper.
 */
namespace Vostle;

/// <summary>Heals whoever needs it most in front.</summary>
public sealed class Healer : SharedHealer;

public sealed class HealerHelper : HealBonusHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["heal_amount"] = NumberAbbreviator.Suffix(GetHealBonus(instance, subject), 3),
    };
}
