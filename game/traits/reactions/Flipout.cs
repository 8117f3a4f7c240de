/*
 * Turns an avoided monster blow into stolen gold and an owed critical hit. OnTakeDamage sets
 * pending_proc, and while it is set GetTargets picks the last living enemy, GetCritChance gives
 * certainty and DamageFilter tags the damage. OnAttack clears it once a critical hit is made. The
 * flag holds one debt at most.
 */
namespace Vostle;

/// <summary>When an enemy misses it, it takes some gold, and its next blow is a critical one against the last in line.</summary>
public sealed class Flipout : TraitImpl
{
    private readonly Pickpocket pickpocket = new();
    /// <summary>It owes a critical hit.</summary>
    private bool pending_proc;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // A blow that wasn't critical leaves the debt standing.
        if (is_critical) pending_proc = false;
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Further misses while a critical hit is owed bring neither gold nor a second debt.
        if (!did_avoid || pending_proc || Body is not { } owner) return;
        if (from_who is not { party: not null, allegiance: CharacterAllegiance.MONSTER }) return;
        pending_proc = true;
        NoteProc();
        // Must come after pending_proc is set, since GetTargets names the last in line only while
        // it is.
        owner.Retarget();

        // Without a current chunk, Search isn't called and no gold is taken, yet the critical hit
        // stays owed.
        if (world.GetCurrentChunk() is not { } chunk || !pickpocket.Search(from_who.instance)) return;
        int worth = from_who.instance.GetGoldDrop(world.GetSegmentDefStore(chunk.idx.world_id)!.GetAbsoluteIdx(chunk.idx));
        // The cast drops the fraction: a worth of 30 at 0.25 is 7.5, so 7 gold is added.
        VostleUtil.GetProfile().AddGold((long)(worth * GetHelper<FlipoutHelper>().GetStealRatio(instance)), SourcesAndSinks.LOOT);
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        // Four living members give index 3. With one member, no party or no debt it isn't above 0,
        // and the list comes back empty.
        int last = pending_proc && party != null ? party.GetNumLivingMembers(world) - 1 : 0;
        return last > 0 && world.GetWorldCharacter(party!.GetIthLivingMember(last, world)) is { } target ? [target.instance] : [];
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && pending_proc) damage.traits.Add(TraitID.FLIP_OUT);
        return damage;
    }

    /// <summary>
    /// The trait may be asked about other characters too; they get 0.
    /// </summary>
    public override float GetCritChance(CharacterInstance interrogator) => interrogator == character && pending_proc ? 1 : 0;

    public override float GetAvoidChance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<FlipoutHelper>().GetAvoidChance(instance) : 0;
}

public sealed class FlipoutHelper : TraitInstanceHelper
{
    public float GetAvoidChance(TraitInstance instance) => CharacterInstance.base_avoid_chance * 3;

    public float GetStealRatio(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["gold_percent"] = TraitDescriptionFormat.Percent(GetStealRatio(instance)),
        ["avoid_chance"] = TraitDescriptionFormat.Boost(GetAvoidChance(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
    };
}
