/*
 * Targets the first and last living enemies, and may put a StuporEffect on those it hits.
 * GetTargets refills party_idx_cache, which DamageFilter reads to tag the damage, so it must run
 * before the hits. Apart from that, its place in its own party counts: as leader it gives
 * resistance, as tail a damage boost. In a party of one it can be both.
 */
namespace Vostle;

/// <summary>Strikes both ends of the enemy party, and is worth most at the ends of its own.</summary>
public sealed class Polar : TraitImpl
{
    private const float boss_chance = 0.05f;

    private readonly Dictionary<long, int> party_idx_cache = [];

    public bool IsLeader() => Body is { party: { } party } owner && party.GetLeader() == owner;

    public bool IsTail() => Body is { party: { } party } owner && party.GetTail() == owner;

    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        IsLeader() ? GetHelper<PolarHelper>().GetResistance(instance) : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        IsTail() ? GetHelper<PolarHelper>().GetDamageMulti(instance) : 1;

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        // A missing party gives -1 and a single living enemy 0, both below 1, so no targets are
        // returned. Four living enemies give 3, hence places 0 and 3.
        int last = (party?.GetNumLivingMembers(world) ?? 0) - 1;
        return party == null || last < 1 ? [] : TraitImplUtils.GetTargetsAt([0, last], party, party_idx_cache, world);
    }

    /// <summary>The first one would be struck anyway.</summary>
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        // An id that is not in the cache reads as 0, just like the first place, and so gets no
        // tag.
        if (interrogator == character && party_idx_cache.GetValueOrDefault(victim.id) != 0) damage.traits.Add(TraitID.POLAR);
        return damage;
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<PolarHelper>();
        // One roll covers the whole attack, and the first target alone decides whether the boss
        // chance applies.
        if (take_dmg_res is not { did_avoid: false } || !Roll(targets[0].def.is_boss ? boss_chance : helper.GetMesmerizeChance(instance))) return;
        NoteProc();
        foreach (var target in targets)
            if (target.hp > 0)
                world.GetWorldCharacter(target.id)?.AddEffect(new StuporEffect(helper.GetMesmerizeDuration(instance), Body, TraitID.POLAR), Body);
    }
}
