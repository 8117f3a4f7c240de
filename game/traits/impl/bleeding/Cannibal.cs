/*
 * Targets living enemies of the tribes named by CannibalHelper and hits those tribes with a
 * different multiplier. GetTargets refills party_idx_cache for each choice, and DamageFilter reads
 * it to tag the damage.
 */
namespace Vostle;

/// <summary>Strikes all enemies of its favourite tribes.</summary>
public sealed class Cannibal : Bleeder<CannibalHelper>
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    private bool Likes(CharacterInstance victim) => GetHelper<CannibalHelper>().GetAffectedTribes(instance).Contains(victim.def.tribe);

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int count = party?.GetNumLivingMembers(world) ?? 0;
        // A lone enemy gives no targets. A null party counts as 0 and leaves here too, which is
        // why party is not null below.
        if (count < 2) return [];
        var tasty = Enumerable.Range(0, count).Where(i => Likes(world.GetWorldCharacter(party!.GetIthLivingMember(i, world))!.instance));
        return TraitImplUtils.GetTargetsAt(tasty, party!, party_idx_cache, world);
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(instance.trait_id, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }

    /// <summary>
    /// Goes by the victim's tribe and not by the cache, so it also applies to a liked victim this
    /// trait didn't target.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && Likes(victim) ? GetHelper<CannibalHelper>().GetDamageMultiplier(instance) : 1;
}
