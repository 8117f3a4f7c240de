/*
 * Chills each living member of the target's party, even when the blow itself is avoided.
 */
namespace Vostle;

/// <summary>Slows down a whole party.</summary>
public sealed class Growl : PartyCurse
{
    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer)
    {
        if (victim.instance.hp > 0) victim.AddEffect(new ChillEffect(Duration, GetHelper<GrowlHelper>().GetAmount(instance), TraitID.GROWL), dealer);
    }
}

public sealed class GrowlHelper : WeakeningHelper
{
    /// <summary>
    /// Falls as ability grows: an ability part of 0.1 leaves 0.8.
    /// </summary>
    public override float GetAmount(TraitInstance instance) => 0.9f - GetAbilityFloat(0.02f, instance);
}
