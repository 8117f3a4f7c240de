/*
 * Blinds each member of the struck party once PartyCurse has seen the blow land and its single
 * roll succeed.
 */
namespace Vostle;

/// <summary>Blinds a whole party.</summary>
public sealed class Distraction : PartyCurse
{
    protected override bool NeedsHit => true;

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer) => victim.AddEffect(new BlindEffect(Duration, TraitID.DISTRACTION), dealer);
}

public sealed class DistractionHelper : TroubleHelper;
