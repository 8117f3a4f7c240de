/*
 * Leaves the random choice of targets to TraitImplUtils, capped at three, and halves the damage to
 * each through its helper, which also sets the bleed chance to one in ten.
 */
namespace Vostle;

/// <summary>Whips up to three enemies at random, half as hard.</summary>
public sealed class JellyWhip : ChoosyBleeder<JellyWhipHelper>
{
    private const int most_targets = 3;

    public override List<CharacterInstance> GetTargets(PartyInstance? party) =>
        TraitImplUtils.GetRandNumTargets(party, most_targets, party_idx_cache, world);
}

public sealed class JellyWhipHelper : ChoosyBleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.1f;

    public override float GetDamageMultiplier(TraitInstance instance) => 0.5f;
}
