/*
 * Fills in PartyCurse with a BlindEffect, setting NeedsHit and taking chance and duration from
 * DistractionHelper. The chance is the same for every target.
 */
namespace Vostle;

/// <summary>Blinds a whole party.</summary>
public sealed class Distraction : PartyCurse
{
    private DistractionHelper Helper => GetHelper<DistractionHelper>();

    protected override bool NeedsHit => true;

    protected override float GetChance(CharacterInstance target) => Helper.GetChance(instance);

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer) =>
        victim.AddEffect(new BlindEffect(Helper.GetDuration(instance), TraitID.DISTRACTION), dealer);
}
