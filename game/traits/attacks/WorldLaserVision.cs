using Engine;

namespace Vostle;

public sealed class WorldLaserVision : Component
{
    public void Init(WorldCharacter caster, WorldCharacter target_character) { }
}
