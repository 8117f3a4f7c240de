using Engine;

namespace Vostle;

/// <summary>Answers every plain hit that it takes behind its party's leader.</summary>
public abstract class Decoy : Bait
{
    /// <summary>Also to a hit that it has avoided.</summary>
    protected abstract void Answer(WorldCharacter owner, WorldParty party, WorldCharacter attacker);

    /// <summary>What a trait has caused is not answered, or two decoys would never come to an end.</summary>
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (damage.traits.Count == 0 && from_who.Exists() && Body is { party: { } party } owner && IsBehind(owner)) Answer(owner, party, from_who);
    }
}
