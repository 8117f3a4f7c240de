/*
 * Absorbs some hits on its bearer and heals the party by the same sum. The filter stores the hit's
 * total and empties it; OnTakeDamage then takes the sum from queued_heal_amount and clears it.
 * Reviver asks WillRevive separately.
 */
using Engine;

namespace Vostle;

/// <summary>Turns blows into heals for its party, and revives it.</summary>
public sealed class VitaMachina : Reviver
{
    private long queued_heal_amount;

    /// <summary>
    /// While num_procs is 0 the answer is yes without a roll; afterwards the helper's chance
    /// decides.
    /// </summary>
    protected override bool WillRevive() => num_procs == 0 || Roll(GetHelper<VitaMachinaHelper>().GetResChance(instance));

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        if (asker != character || !Roll(GetHelper<VitaMachinaHelper>().GetHealChance(instance))) return damage;
        queued_heal_amount = (long)damage.GetTotal();
        damage.amount = damage.secondary_amount = 0;
        return damage;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        long heal = queued_heal_amount;
        queued_heal_amount = 0;
        if (heal <= 0 || did_avoid) return;
        if (Body is { party: { } party } owner)
        {
            using var all = Snapshot.Of(party.GetViewMembers());
            // Members receive the full sum, not a share: a hit of 80 heals four members by 80
            // apiece.
            foreach (var member in all) member.TakeHeal(heal, TraitID.VITA_MACHINA, owner);
        }
        NoteProc();
    }
}
