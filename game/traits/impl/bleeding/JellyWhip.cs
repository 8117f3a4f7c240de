namespace Vostle;

/// <summary>Whips up to three enemies at random, half as hard.</summary>
public sealed class JellyWhip : ChoosyBleeder<JellyWhipHelper>
{
    private const int most_targets = 3;

    public override List<CharacterInstance> GetTargets(PartyInstance? party) =>
        TraitImplUtils.GetRandNumTargets(party, most_targets, party_idx_cache, world);
}
