/*
 * After a landed hit and a successful roll, gives each target a poison DoTEffect whose stab damage
 * is a share of the hit.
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
        // The share is not divided by the number of stabs: 90 at 0.25 gives 22 for each.
        long stab_damage = (long)(damage.GetTotal() * helper.GetDamagePercent(instance));
        // Targets without a world character are passed over.
        foreach (var target in targets)
            world.GetWorldCharacter(target.id)?.AddEffect(
                new DoTEffect(
                    stab_damage, helper.GetDuration(instance), helper.GetNumStabs(instance), false, DamageElement.POISON, dealer, null, instance.trait_id, null),
                dealer);
    }
}
