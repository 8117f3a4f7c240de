using System.Numerics;

namespace Vostle;

public partial class World
{
    // Places are in world space.

    public void SpawnWorldItem(ItemInstance item, Vector2 where) { }

    public void SpawnWorldItem(CharacterInstance character, Vector2 where) { }

    public void SpawnWorldItem(FormationInstance formation, Vector2 where) { }

    public void SpawnWorldGold(int gold_amount, Vector2 where) { }

    public void RemoveWorldItem(WorldItem item) { }
}
