/*
 * Puts a MisfortuneEffect on the first target of its attack when the hit was not avoided and a
 * roll succeeds.
 */
namespace Vostle;

/// <summary>Brings misfortune on whom it strikes.</summary>
public sealed class Fortuna : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<FortunaHelper>();
        // A null response fails this pattern too, so an attack without a result ends here before
        // the roll.
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        if (world.GetWorldCharacter(targets[0].id) is not { party: not null } victim || Body is not { } dealer) return;
        var misfortune = new MisfortuneEffect(
            helper.GetDuration(instance), helper.GetDamageMultiplier(instance), helper.GetExpiryMultiplier(instance), dealer, TraitID.FORTUNA);
        victim.AddEffect(misfortune, dealer);
        NoteProc();
    }
}
