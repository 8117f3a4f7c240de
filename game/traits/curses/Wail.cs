/*
 * Puts a DemoralizeEffect on each member of the target's party, also when the blow is avoided.
 */
namespace Vostle;

/// <summary>Makes a whole party so sad that it heals less.</summary>
public sealed class Wail : PartyCurse
{
    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new DemoralizeEffect(Duration, GetHelper<WailHelper>().GetAmount(instance), TraitID.WAIL), dealer);
}

public sealed class WailHelper : WeakeningHelper
{
    /// <summary>
    /// Falls as ability grows: an ability part of 0.15 leaves 0.7.
    /// </summary>
    public override float GetAmount(TraitInstance instance) => 0.85f - GetAbilityFloat(0.03f, instance);

    public override float GetDuration(TraitInstance instance) => 4;
}
