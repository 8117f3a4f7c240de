/*
 * Cancels some blows against the owner and deals them to the attacker's whole party.
 * OnBeforeTakeDamage rolls and stores the damage to return, IncomingDamageFilter empties the blow
 * while such an entry exists, and OnTakeDamage removes the entry and pays it back. The hooks must
 * run in that order for one blow, and Step drops whatever is left.
 */
using Engine;

namespace Vostle;

/// <summary>Sometimes a blow hits the attacker's whole party instead.</summary>
public sealed class CasusBelli : TraitImpl
{
    /// <summary>What each attacker gets back when its blow, which is on its way now, arrives.</summary>
    private readonly Dictionary<WorldCharacter, Damage> cached_returns = [];

    public override void OnBeforeTakeDamage(Damage damage, WorldCharacter? from_who)
    {
        // Unavoidable blows, the owner's own, and those of dead or partyless attackers are never
        // returned.
        if (damage.is_unavoidable || from_who is not { has_died: false, party: not null } || from_who.instance.id == character.id) return;
        var helper = GetHelper<CasusBelliHelper>();
        if (!Roll(helper.GetChance(instance))) return;
        float share = helper.GetDamageMulti(instance);
        // Works on a copy, taken before the filter sets the amounts to zero. With an amount of
        // 100, an anti_resistance of 0.2 and a share of 1, 80 goes back. A second entry for the
        // same attacker replaces the first.
        cached_returns[from_who] = new(damage)
        {
            amount = damage.amount * (1 - damage.anti_resistance) * share,
            secondary_amount = damage.secondary_amount * (1 - damage.secondary_anti_resistance) * share,
            traits = [TraitID.CASUS_BELLI],
        };
    }

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        if (asker != character || attacker == null) return damage;
        // Compares ids because the keys are WorldCharacters, while the filter is given a
        // CharacterInstance.
        foreach (var body in cached_returns.Keys)
            if (body.instance.id == attacker.id) damage.amount = damage.secondary_amount = 0;
        return damage;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Remove runs before did_avoid is tested, so an avoided blow uses up its entry without
        // paying back.
        if (from_who == null || !cached_returns.Remove(from_who, out var returned) || did_avoid) return;
        NoteProc();
        var owner = Body;
        // Loops over a snapshot, so a member who dies or leaves during TakeDamage can't upset the
        // loop.
        using var all = Snapshot.Of(from_who.party?.GetViewMembers() ?? []);
        foreach (var enemy in all)
        {
            // One blow goes through them all: each takes what the one before left of it.
            returned = new(returned);
            enemy.TakeDamage(returned, false, false, null);
            owner.OrNone()?.AttributeDamage(returned);
        }
    }

    /// <summary>
    /// Keeps an entry whose blow never arrived from emptying or returning a later one.
    /// </summary>
    public override void Step(float dt) => cached_returns.Clear();
}

public sealed class CasusBelliHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.3f;

    public float GetDamageMulti(TraitInstance instance) => 1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["return_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
    };
}
