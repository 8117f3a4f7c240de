using Engine;

namespace Vostle;

public sealed class WorldRockfall : Component
{
    public void Init(WorldCharacter target_character, Action? on_impact) { }
}
