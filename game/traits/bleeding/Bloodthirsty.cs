/*
 * Targets every living enemy under a debuff. GetTargets records its choice in party_idx_cache, and
 * the bleed condition then admits only targets recorded there, so targeting must come before the
 * attack.
 */
namespace Vostle;

/// <summary>Falls upon all enemies that are stunned or cursed.</summary>
public sealed class Bloodthirsty : ChoosyBleeder<BloodthirstyHelper>
{
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // Replaces the default condition, so it must follow base.Init. The inherited chance of 0.2
        // still applies to chosen targets.
        condition = (target, _, _) => party_idx_cache.ContainsKey(target.id) && Roll(GetHelper<BloodthirstyHelper>().GetBleedChance(instance));
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        // Cleared before the null check, so an earlier choice can't outlive a call without a
        // party.
        party_idx_cache.Clear();
        if (party == null) return [];
        var weak = Enumerable.Range(0, party.GetNumLivingMembers(world)).Where(i => IsWeak(world.GetWorldCharacter(party.GetIthLivingMember(i, world))));
        return TraitImplUtils.GetTargetsAt(weak, party, party_idx_cache, world);
    }

    /// <summary>
    /// An enemy without a world character gives null, which counts as not weak.
    /// </summary>
    private static bool IsWeak(WorldCharacter? enemy) => enemy?.GetStatusEffects().Exists(effect => effect.GetEffectType() == StatusEffectType.DEBUFF) == true;
}

public sealed class BloodthirstyHelper : ChoosyBleederHelper
{
    public override float GetBleedDamagePercent(TraitInstance instance) => 0.12f;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.7f;
}
