/*
 * Chooses all unbeaten enemies if there are at least two, and weakens each strike of the bearer by
 * the helper's multiplier. Three enemies take 0.9 of a plain strike between them, five take 1.5.
 */
namespace Vostle;

/// <summary>Strikes all enemies, but each only a little.</summary>
public sealed class MultiHitter : Chooser
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        if (party == null) return [];
        var enemies = TraitImplUtils.GetUnbeaten(party, world);
        if (enemies.Count < 2) return [];
        // Count is read before the new entry goes in, so the places run 0, 1, 2 in the order of
        // the list.
        foreach (var enemy in enemies) party_idx_cache[enemy.id] = party_idx_cache.Count;
        return enemies;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<MultiHitterHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class MultiHitterHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
