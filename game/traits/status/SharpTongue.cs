/*
 * Leaves a DemoralizeEffect on those it hits, through the roll and loop of HitEffectTrait.
 */
namespace Vostle;

/// <summary>Insults whom it hits, who then heals less.</summary>
public sealed class SharpTongue : HitEffectTrait
{
    protected override StatusEffect MakeEffect() => new DemoralizeEffect(Duration, GetHelper<SharpTongueHelper>().GetAmount(instance), TraitID.SHARP_TONGUE);
}

public sealed class SharpTongueHelper : WeakeningHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;

    /// <summary>
    /// Falls as the ability's part grows: a part of 0.06 gives 0.79.
    /// </summary>
    public override float GetAmount(TraitInstance instance) => 0.85f - GetAbilityFloat(0.03f, instance);

    public override float GetDuration(TraitInstance instance) => 4;
}
