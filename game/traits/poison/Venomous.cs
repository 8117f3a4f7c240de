/*
 * Poisons each target of a landed hit after one roll for the whole attack; targets with no body in
 * the world are skipped. The strength comes from VenomousHelper, which serves more than one trait.
 */
namespace Vostle;

/// <summary>Poisons whom it hits.</summary>
public sealed class Venomous : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<VenomousHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        NoteProc();
        var dealer = Body;
        foreach (var target in targets) world.GetWorldCharacter(target.id)?.AddEffect(helper.MakePoison(instance, damage, dealer), dealer);
    }
}

public sealed class VenomousHelper : PoisonHelper
{
    /// <summary>
    /// This is per stab: HEMOTOXIC deals 4 * 2 = 8 times the hit in all, other ids 4 * 0.5 = 2
    /// times plus the ability term.
    /// </summary>
    public override float GetDamagePercent(TraitInstance instance) => instance.trait_id == TraitID.HEMOTOXIC ? 2 : 0.5f + GetAbilityFloat(0.02f, instance);
}
