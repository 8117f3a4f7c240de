/*
 * After a landed hit and one successful roll, has FireDoTHelpers infect the party of each target,
 * not just the target.
 */
namespace Vostle;

/// <summary>Sets a whole party on fire.</summary>
public sealed class Inferno : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<InfernoHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        NoteProc();
        var dealer = Body;
        // A share of the whole hit, which each enemy gets in full: it is not divided among them.
        long stab_damage = (long)(damage.GetTotal() * helper.GetDamagePercent(instance));
        foreach (var enemy in targets.SelectMany(GetPartyOf))
            FireDoTHelpers.Infect(
                enemy, helper.GetTransmissionChance(instance), helper.GetTimeBetweenStabs(instance), helper.GetNumStabs(instance),
                stab_damage, dealer, TraitID.INFERNO, null);
    }
}
