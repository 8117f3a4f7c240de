using Engine;

namespace Vostle;

/// <summary>Draws attacks on itself, unless it stands in front anyway.</summary>
public abstract class Bait : TraitImpl
{
    protected abstract float GetChance();

    public override float AggroFilter(float aggro, CharacterInstance interrogator) =>
        interrogator == character && IsBehind(Body) && Roll(GetChance()) ? aggro * (2 + EngineRandom.Value) : aggro;

    protected static bool IsBehind(WorldCharacter? owner) => owner?.party is { } party && party.GetLeader() != owner;
}
