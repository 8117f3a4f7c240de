/*
 * Gives the owner a certain critical hit after a living attacker misses it. OnTakeDamage sets
 * pending_crit, GetCritChance and DamageFilter act on it for the owner's blows, and OnAttack
 * clears it after a critical one.
 */
namespace Vostle;

/// <summary>Whoever misses it gets a critical hit back.</summary>
public sealed class Nimble : TraitImpl
{
    /// <summary>
    /// A flag, not a count: three misses in a row still earn a single critical hit.
    /// </summary>
    private bool pending_crit;

    public override float GetAvoidChance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<NimbleHelper>().GetAvoidChance(instance) : 0;

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (!did_avoid || from_who?.IsAlive() != true) return;
        NoteProc();
        pending_crit = true;
    }

    /// <summary>
    /// Doesn't look at the victim, so the critical hit may fall on someone other than the one who
    /// missed.
    /// </summary>
    public override float GetCritChance(CharacterInstance interrogator) => interrogator == character && pending_crit ? 1 : 0;

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && pending_crit) damage.traits.Add(TraitID.NIMBLE);
        return damage;
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // Cleared by a critical hit only, so the flag lasts through blows that weren't critical.
        if (is_critical) pending_crit = false;
    }
}

public sealed class NimbleHelper : TraitInstanceHelper
{
    /// <summary>
    /// Four times the base chance; the description also shows the base for comparison.
    /// </summary>
    public float GetAvoidChance(TraitInstance instance) => 4 * CharacterInstance.base_avoid_chance;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Boost(GetAvoidChance(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
    };
}
