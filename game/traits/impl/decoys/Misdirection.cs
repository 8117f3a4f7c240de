/*
 * Answers, when Decoy calls for it, with an attack by the owner and then a BlindEffect on the
 * attacker.
 */
namespace Vostle;

/// <summary>Strikes back and blinds.</summary>
public sealed class Misdirection : Decoy
{
    protected override float GetChance() => GetHelper<MisdirectionHelper>().GetChance(instance);

    protected override void Answer(WorldCharacter owner, WorldParty party, WorldCharacter attacker)
    {
        owner.Attack(attacker, DamageType.NONE, TraitID.MISDIRECTION);
        // The blindness is added whatever came of the strike.
        attacker.AddEffect(new BlindEffect(GetHelper<MisdirectionHelper>().GetBlindDuration(instance), TraitID.MISDIRECTION), owner);
    }
}
