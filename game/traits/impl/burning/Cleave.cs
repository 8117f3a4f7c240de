/*
 * Targets the living enemies between the two ends of the party, through Bleeder's usual roll for
 * wounds. GetTargets fills party_idx_cache, by which DamageFilter tags the damage, and the on_stab
 * set in Init turns bleeding into healing.
 */
namespace Vostle;

/// <summary>Strikes all enemies between the first and the last, half as hard. The blood it draws heals it.</summary>
public sealed class Cleave : Bleeder<CleaveHelper>
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        var helper = GetHelper<CleaveHelper>();
        // Passed on by Bleeder.OnAttack to each wound. The body is looked up at every stab, so
        // stabs heal nobody while the owner has none.
        on_stab = stab =>
        {
            if (Body is { } owner) owner.Heal(owner, (long)(stab.GetTotal() * helper.GetHealMulti(instance)), TraitID.CLEAVE);
        };
    }

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        if (party == null) return [];
        // Five living members give 3, so the places 1 to 3. With two or fewer it is 0 and nobody
        // is targeted, and Max keeps Range from throwing on a negative count.
        int between = Math.Max(0, party.GetNumLivingMembers(world) - 2);
        return TraitImplUtils.GetTargetsAt(Enumerable.Range(1, between), party, party_idx_cache, world);
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(TraitID.CLEAVE, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<CleaveHelper>().GetDamageMultiplier(instance) : 1;
}
