/*
 * Catches parts of blows against the owner, turning magic into healing and physical damage into a
 * return blow. IncomingDamageFilter rolls for each part and lets Catch add to the two sums;
 * OnTakeDamage then pays them out and resets them. An avoided blow wipes both sums, so it brings
 * nothing.
 */
namespace Vostle;

/// <summary>Magic may heal it, and blows may return to whoever dealt them.</summary>
public sealed class Enlightened : Reflector
{
    private long accum_heal, returned_damage_amount;

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        if (asker != character) return damage;
        float chance = GetHelper<EnlightenedHelper>().GetChance(instance);
        // The parts are rolled for separately, so one may be caught while the other still hurts.
        bool is_first_caught = Roll(chance), is_second_caught = Roll(chance);
        if (is_first_caught && Catch(damage.amount, damage.type, damage.anti_resistance, damage.is_unavoidable))
            (damage.amount, damage.is_cancelled) = (0, true);
        if (is_second_caught && Catch(damage.secondary_amount, damage.secondary_type, damage.secondary_anti_resistance, damage.is_unavoidable))
            damage.secondary_amount = 0;
        return damage;
    }

    private bool Catch(float amount, DamageType type, float anti_resistance, bool is_unavoidable)
    {
        if (amount <= 0) return false;
        // Magic heals by its full amount, even if unavoidable, while physical damage must be
        // avoidable and loses its anti_resistance. A magical 100 and a physical 40 at 0.25 give
        // 100 healing and 30 returned.
        if (type == DamageType.MAGICAL) accum_heal += (long)amount;
        else if (type == DamageType.PHYSICAL && !is_unavoidable) returned_damage_amount += (long)(amount * (1 - anti_resistance));
        else return false;
        return true;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (did_avoid) accum_heal = returned_damage_amount = 0;
        if (Body is not { party: not null } owner) return;
        var (heal, returned) = (accum_heal, returned_damage_amount);
        // Emptied before Heal and SendBack, so whatever those set off starts from zero.
        accum_heal = returned_damage_amount = 0;
        if (heal > 0)
        {
            owner.Heal(owner, heal, TraitID.ENLIGHTENED);
            NoteProc();
        }
        // Healing has been done by now and doesn't depend on the attacker; the return needs a
        // living one.
        if (returned <= 0 || from_who?.IsAlive() != true) return;
        SendBack(new(returned, DamageType.PHYSICAL, DamageElement.NONE), from_who);
        NoteProc();
    }
}

public sealed class EnlightenedHelper : ChanceHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;
}
