using Engine;

namespace Vostle;

/// <summary>Draws attacks on itself, unless it stands in front anyway.</summary>
public sealed class Taunt : TraitImpl
{
    public override float AggroFilter(float aggro, CharacterInstance interrogator)
    {
        if (interrogator != character || Body is not { party: { } party } body || party.GetLeader() == body) return aggro;
        return Roll(GetHelper<TauntHelper>().GetChance(instance)) ? aggro * (2 + EngineRandom.Value) : aggro;
    }
}
