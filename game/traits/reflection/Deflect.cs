/*
 * Halves some hits on the owner and returns their full strength to the attacker.
 * IncomingDamageFilter rolls, cuts both amounts and sets did_proc; OnTakeDamage then reads and
 * clears that flag, and calls Reflect. The flag is the only link between the two.
 */
namespace Vostle;

/// <summary>Sometimes takes only half of a hit and gives all of it back.</summary>
public sealed class Deflect : Reflector
{
    private bool did_proc;

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        var helper = GetHelper<DeflectHelper>();
        if (asker != character || damage.is_unavoidable || !Roll(helper.GetChance(instance))) return damage;
        damage.amount *= helper.GetReduction(instance);
        damage.secondary_amount *= helper.GetReduction(instance);
        did_proc = true;
        return damage;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (!did_proc) return;
        // Cleared before the other checks, so an avoided hit or a dead attacker can't leave it set
        // for the next one.
        did_proc = false;
        if (did_avoid || from_who?.IsAlive() != true) return;
        NoteProc();
        var helper = GetHelper<DeflectHelper>();
        // Dividing by the reduction undoes the cut: a hit of 100 becomes 50, and 50 * 2 sends back
        // 100, with the maximum passed along as a limit.
        Reflect(damage, 1 / helper.GetReduction(instance), helper.GetMaxDamageMulti(instance), from_who);
    }
}

public sealed class DeflectHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.05f + GetAbilityFloat(0.01f, instance);

    /// <summary>
    /// The part of the hit that is kept. It must not be zero, since OnTakeDamage divides by it.
    /// </summary>
    public float GetReduction(TraitInstance instance) => 0.5f;

    /// <summary>The largest part of the attacker's health that it takes.</summary>
    public float GetMaxDamageMulti(TraitInstance instance) => 0.6f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["max_damage_percent"] = TraitDescriptionFormat.Percent(GetMaxDamageMulti(instance)),
        ["reduction"] = TraitDescriptionFormat.Percent(GetReduction(instance)),
    };
}
