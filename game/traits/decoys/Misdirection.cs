/*
 * Draws attacks through Bait and answers them through Decoy with a counterblow and a blindness.
 */
namespace Vostle;

/// <summary>Strikes back and blinds.</summary>
public sealed class Misdirection : Decoy
{
    /// <summary>
    /// This chance only serves to draw attacks in Bait.AggroFilter; the answer itself is not
    /// rolled.
    /// </summary>
    protected override float GetChance() => GetHelper<MisdirectionHelper>().GetChance(instance);

    protected override void Answer(WorldCharacter owner, WorldParty party, WorldCharacter attacker)
    {
        // Decoy answers only damage with no traits listed, so the ID given here matters for
        // keeping two decoys from answering each other forever.
        owner.Attack(attacker, DamageType.NONE, TraitID.MISDIRECTION);
        attacker.AddEffect(new BlindEffect(GetHelper<MisdirectionHelper>().GetBlindDuration(instance), TraitID.MISDIRECTION), owner);
    }
}

public sealed class MisdirectionHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetBlindDuration(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["blind_duration"] = GetBlindDuration(instance).ToString(),
    };
}
