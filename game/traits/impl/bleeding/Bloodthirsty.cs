/*
 * Targets living enemies that carry a debuff and may make them bleed. GetTargets must run first:
 * it fills party_idx_cache, which the bleed condition and DamageFilter then use to tell this
 * trait's own targets from others.
 */
using Engine;

namespace Vostle;

/// <summary>Falls upon all enemies that are stunned or cursed.</summary>
public sealed class Bloodthirsty : Bleeder<BloodthirstyHelper>
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // Set after base.Init, which would otherwise overwrite it with the plain roll. The roll is
        // only made for targets in the cache.
        condition = (target, _, _) => party_idx_cache.ContainsKey(target.id) && Roll(GetHelper<BloodthirstyHelper>().GetBleedChance(instance));
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        // Cleared before the null check, so that targets of an earlier attack don't stay marked
        // when there is no party.
        party_idx_cache.Clear();
        if (party == null) return [];
        var weak = Enumerable.Range(0, party.GetNumLivingMembers(world)).Where(i => IsWeak(world.GetWorldCharacter(party.GetIthLivingMember(i, world))));
        return TraitImplUtils.GetTargetsAt(weak, party, party_idx_cache, world);
    }

    /// <summary>
    /// An enemy without a world body counts as not weak, since the comparison with true turns null
    /// into false.
    /// </summary>
    private static bool IsWeak(WorldCharacter? enemy) => enemy?.GetStatusEffects().Exists(effect => effect.GetEffectType() == StatusEffectType.DEBUFF) == true;

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(TraitID.BLOODTHIRSTY, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<BloodthirstyHelper>().GetDamageMultiplier(instance) : 1;
}
