using Engine;

namespace Vostle;

/// <summary>Flies through a party. It takes whom it hits out of the list that it was given.</summary>
public sealed class WorldProjectile : Component
{
    public void Init(List<WorldCharacter> targets, Action<WorldCharacter>? on_impact) { }
}
