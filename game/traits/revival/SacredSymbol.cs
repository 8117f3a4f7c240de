/*
 * On its own death, heals the living members of its party and revives the fallen ones together.
 * OnPartyMemberDie sorts the members and tracks each fallen one, then the tracker runs
 * ReviveTogether, which waits until none of them has a body left. Every tracked member must end in
 * either Cancel or Fulfill, whichever way the wait goes. IsAllowed lets this happen only while the
 * symbol has no return by its own hand on record.
 */
using Engine;

namespace Vostle;

/// <summary>When it falls, everybody who has fallen comes back with it, and the others are healed.</summary>
public sealed class SacredSymbol : TraitImpl
{
    /// <summary>Seconds between two looks whether all bodies are gone.</summary>
    private const float look_again = 0.125f;

    private readonly ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => effect.GetEffectType() != StatusEffectType.DEBUFF;

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim != character || !Revival.IsAllowed(res_tracker, character, character) || Body is not { party: { } party } owner) return;
        var teammates_to_res = new List<CharacterInstance>();
        foreach (var member in party.GetInstanceMembers())
        {
            if (member.hp > 0)
            {
                // Heals by exactly what is missing: a body with 30 of 100 gets 70.
                if (world.GetWorldCharacter(member.id) is { } body) owner.Heal(body, body.GetMaxHP() - body.GetHP(), TraitID.SACRED_SYMBOL);
            }
            else if (!IsSoulless(member))
            {
                // Tracked before the wait begins, so that Revival.IsAllowed refuses other revivers
                // while this one is pending.
                res_tracker!.Track(member.id, character.id);
                teammates_to_res.Add(member);
            }
        }
        res_tracker!.Run(ReviveTogether(res_tracker, party, teammates_to_res, world.GetCurrentChunk()?.idx));
    }

    /// <summary>
    /// Such a member is neither tracked nor revived, whether the trait is innate or learned.
    /// </summary>
    private static bool IsSoulless(CharacterInstance member) =>
        member.ability?.trait_id == TraitID.SOULLESS || member.traits.Exists(trait => trait.trait_id == TraitID.SOULLESS);

    private IEnumerator<Wait> ReviveTogether(ResurrectionTracker tracker, WorldParty party, List<CharacterInstance> fallen, WorldChunkIndex? chunk_idx)
    {
        while (world.GetCurrentChunk()?.idx == chunk_idx)
        {
            // Somebody else was faster.
            foreach (var member in fallen.FindAll(member => member.hp > 0))
            {
                // FindAll has made a list of its own, so removing from fallen does not disturb
                // this loop.
                tracker.Cancel(member.id, character.id);
                fallen.Remove(member);
            }
            if (fallen.Count == 0) yield break;
            // One remaining body holds up the whole group.
            if (fallen.Exists(member => world.GetWorldCharacter(member.id) != null))
            {
                yield return Wait.Seconds(look_again);
                continue;
            }
            foreach (var member in fallen) member.hp = member.max_hp;
            // Health is restored before the party is synced, and Fulfill comes last:
            // BornAgain.Init adds one for a return still pending while its body is made.
            party.SyncToInstance();
            foreach (var member in fallen) tracker.Fulfill(member.id, character.id);
            NoteProc();
            yield break;
        }
        // Reached only when the map has changed, as the other ways out leave by yield break.
        foreach (var member in fallen) tracker.Cancel(member.id, character.id);
    }
}
