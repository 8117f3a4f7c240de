using Engine;

namespace Vostle;

/// <summary>A wave that runs through a party. It takes whom it hits out of the list that it was given.</summary>
public sealed class WorldSonicBoom : Component
{
    public void Init(List<WorldCharacter> targets, Action<WorldCharacter>? on_impact) { }
}
