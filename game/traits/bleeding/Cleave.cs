/*
 * Hits the enemies between the two ends of a party for half damage, and heals the attacker by a
 * quarter of each stab of bleeding. Init installs the callback that heals, while GetTargets picks
 * the victims by index.
 */
namespace Vostle;

/// <summary>Strikes all enemies between the first and the last, half as hard. The blood it draws heals it.</summary>
public sealed class Cleave : ChoosyBleeder<CleaveHelper>
{
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        var helper = GetHelper<CleaveHelper>();
        on_stab = stab =>
        {
            // The cast drops fractions: a stab of 10 heals 2, not 2.5.
            if (Body is { } owner) owner.Heal(owner, (long)(stab.GetTotal() * helper.GetHealMulti(instance)), TraitID.CLEAVE);
        };
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        if (party == null) return [];
        // Five living members give Range(1, 3), so indices 1, 2 and 3. With two or fewer the count
        // stays 0, since Range throws on a negative one.
        int between = Math.Max(0, party.GetNumLivingMembers(world) - 2);
        return TraitImplUtils.GetTargetsAt(Enumerable.Range(1, between), party, party_idx_cache, world);
    }
}

public sealed class CleaveHelper : ChoosyBleederHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.5f;

    public override float GetBleedChance(TraitInstance instance) => 0.1f;

    public float GetHealMulti(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealMulti(instance)) };
}
