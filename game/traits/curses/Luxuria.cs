/*
 * Blinds and deafens each member of the struck party; one roll in PartyCurse decides both effects,
 * and the blow must land.
 */
namespace Vostle;

/// <summary>Blinds and deafens a whole party.</summary>
public sealed class Luxuria : PartyCurse
{
    protected override bool NeedsHit => true;

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer)
    {
        victim.AddEffect(new BlindEffect(Duration, TraitID.LUXURIA), dealer);
        victim.AddEffect(new DeafEffect(Duration, TraitID.LUXURIA), dealer);
    }
}

public sealed class LuxuriaHelper : TroubleHelper;
