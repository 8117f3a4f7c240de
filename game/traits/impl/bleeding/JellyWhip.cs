namespace Vostle;

/// <summary>Whips up to three enemies at random, half as hard.</summary>
public sealed class JellyWhip : Bleeder<JellyWhipHelper>
{
    private const int most_targets = 3;

    private readonly Dictionary<long, int> party_idx_cache = [];

    public override List<CharacterInstance> GetTargets(PartyInstance? party) =>
        TraitImplUtils.GetRandNumTargets(party, most_targets, party_idx_cache, world);

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(TraitID.JELLY_WHIP, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? GetHelper<JellyWhipHelper>().GetDamageMultiplier(instance) : 1;
}
