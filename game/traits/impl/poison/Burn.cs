/*
 * After a landed hit and a successful roll, infects through FireDoTHelpers each target that has a
 * world character.
 */
namespace Vostle;

/// <summary>Sets on fire whom it hits.</summary>
public sealed class Burn : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<BurnHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        NoteProc();
        // A total of 50 at 0.25 gives stabs of 12, as the cast drops the fraction.
        long stab_damage = (long)(damage.GetTotal() * helper.GetDamagePercent(instance));
        // The roll was made once, for all targets together.
        foreach (var target in targets)
            if (world.GetWorldCharacter(target.id) is { } victim)
                FireDoTHelpers.Infect(
                    victim, helper.GetTransmissionChance(instance), helper.GetTimeBetweenStabs(instance), helper.GetNumStabs(instance),
                    stab_damage, Body, TraitID.BURN, null);
    }
}
