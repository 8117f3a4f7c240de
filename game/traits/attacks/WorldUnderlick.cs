using Engine;

namespace Vostle;

public sealed class WorldUnderlick : Component
{
    public void Init(WorldCharacter target_character, Action<WorldCharacter> on_impact) { }
}
