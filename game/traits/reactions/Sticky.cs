/*
 * Chills attackers who land a plain hit on the owner, at a chance of 0.25 and an amount of 0.5.
 * Thorny decides when, and the duration is inherited from WeakeningHelper.
 */
namespace Vostle;

/// <summary>Whoever hits it may get stuck for a while.</summary>
public sealed class Sticky : Thorny
{
    private StickyHelper Helper => GetHelper<StickyHelper>();

    protected override float GetChance() => Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new ChillEffect(Helper.GetDuration(instance), Helper.GetAmount(instance), TraitID.STICKY);
}

public sealed class StickyHelper : WeakeningHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;

    public override float GetAmount(TraitInstance instance) => 0.5f;
}
