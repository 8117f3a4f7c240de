/*
 * Heals the owner by HealBonusHelper's intelligence-based bonus whenever OnAttack runs. The damage
 * and the response are not looked at, so the outcome of the attack doesn't change the amount.
 */
namespace Vostle;

/// <summary>Heals itself with every attack.</summary>
public sealed class HolySpirit : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (Body is { } owner) owner.Heal(owner, GetHelper<HolySpiritHelper>().GetHealBonus(instance, character), TraitID.HOLY_SPIRIT);
    }
}

public sealed class HolySpiritHelper : HealBonusHelper
{
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = NumberAbbreviator.Suffix(GetHealBonus(instance, subject), 3) };
}
