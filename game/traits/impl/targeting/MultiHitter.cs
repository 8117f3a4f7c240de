/*
 * Makes its bearer strike all living enemies at once, with its damage scaled by the helper's
 * multiplier. GetTargets records their places in party_idx_cache, which DamageFilter later hands
 * on for tagging, so targets must be chosen first.
 */
namespace Vostle;

/// <summary>Strikes all enemies, but each only a little.</summary>
public sealed class MultiHitter : TraitImpl
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        if (party == null) return [];
        var enemies = party.members.Select(world.GetCharacterInstance).OfType<CharacterInstance>().Where(enemy => enemy.hp > 0).ToList();
        // Against a lone enemy the list is empty and so is the cache, cleared above.
        if (enemies.Count < 2) return [];
        // Count is read before the entry is added, so three enemies get places 0, 1 and 2.
        foreach (var enemy in enemies) party_idx_cache[enemy.id] = party_idx_cache.Count;
        return enemies;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<MultiHitterHelper>().GetDamageMultiplier(instance) : 1;

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(TraitID.MULTI_HITTER, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }
}
