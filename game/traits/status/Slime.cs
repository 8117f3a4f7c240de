/*
 * Leaves a ChillEffect on those it hits, by way of HitEffectTrait.
 */
namespace Vostle;

/// <summary>Slows down whom it hits.</summary>
public sealed class Slime : HitEffectTrait
{
    protected override StatusEffect MakeEffect() => new ChillEffect(Duration, GetHelper<SlimeHelper>().GetAmount(instance), TraitID.SLIME);
}

public sealed class SlimeHelper : WeakeningHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;

    /// <summary>
    /// A larger ability part lowers the amount: 0.04 gives 0.86.
    /// </summary>
    public override float GetAmount(TraitInstance instance) => 0.9f - GetAbilityFloat(0.02f, instance);
}
