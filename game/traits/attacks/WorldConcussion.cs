using Engine;

namespace Vostle;

public sealed class WorldConcussion : Component
{
    public void Init(WorldCharacter target_character, Action<WorldCharacter> on_impact) { }
}
