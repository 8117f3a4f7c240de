/*
 * Turns some hits on its bearer into healing. The filter empties the hit and stores its total in
 * queued_heal_amount, and OnTakeDamage then pays that sum out, so the filter has to run first.
 */
namespace Vostle;

/// <summary>Some hits heal it.</summary>
public sealed class Repurpose : TraitImpl
{
    private long queued_heal_amount;

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        if (asker != character || !Roll(GetHelper<RepurposeHelper>().GetChance(instance))) return damage;
        queued_heal_amount = (long)damage.GetTotal();
        damage.amount = damage.secondary_amount = 0;
        return damage;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        long heal = queued_heal_amount;
        // Cleared before the checks, so an avoided hit leaves nothing behind for the next one.
        queued_heal_amount = 0;
        if (heal <= 0 || did_avoid) return;
        Body?.TakeHeal(heal, TraitID.REPURPOSE, null);
        NoteProc();
    }
}
