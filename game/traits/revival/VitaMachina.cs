/*
 * Swallows some hits on its own monster and, when they land, heals the party by their former
 * total. Reviver does the reviving: the first is certain, later ones succeed on a roll of 0.3.
 */
using Engine;

namespace Vostle;

/// <summary>Turns blows into heals for its party, and revives it.</summary>
public sealed class VitaMachina : Reviver
{
    private readonly SwallowedHit swallowed = new();

    protected override bool WillRevive() => num_procs == 0 || Roll(GetHelper<VitaMachinaHelper>().GetResChance(instance));

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker) =>
        asker == character && Roll(GetHelper<VitaMachinaHelper>().GetHealChance(instance)) ? swallowed.Swallow(damage) : damage;

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (swallowed.Digest(did_avoid) is not (> 0 and var heal)) return;
        if (Body is { party: { } party } owner)
        {
            // Each member gets the full amount, not a share: a swallowed hit of 50 heals three
            // members by 50 each. The loop runs over a snapshot instead of the party's own list.
            using var all = Snapshot.Of(party.GetViewMembers());
            foreach (var member in all) member.TakeHeal(heal, TraitID.VITA_MACHINA, owner);
        }
        NoteProc();
    }
}

public sealed class VitaMachinaHelper : TraitInstanceHelper
{
    public float GetHealChance(TraitInstance instance) => 0.3f;

    public float GetResChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["heal_chance"] = TraitDescriptionFormat.Percent(GetHealChance(instance)),
        ["res_chance"] = TraitDescriptionFormat.Percent(GetResChance(instance)),
    };
}
