/*
 * Puts loot into the world: each spawn method has MakeItem create and list an item, then Init
 * gives it its contents and place. RemoveWorldItem takes it off the list and destroys it, so loops
 * that remove items must walk backwards.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public partial class World
{
    // Places are in world space.

    public void SpawnWorldItem(ItemInstance item, Vector2 where) => MakeItem().Init(this, item, where);

    public void SpawnWorldItem(CharacterInstance character, Vector2 where) => MakeItem().Init(this, character, where);

    public void SpawnWorldItem(FormationInstance formation, Vector2 where) => MakeItem().Init(this, formation, where);

    public void SpawnWorldGold(int gold_amount, Vector2 where) => MakeItem().Init(this, gold_amount, where);

    private WorldItem MakeItem()
    {
        var item = Templates.Make(item_view_fab, Owner).Get<WorldItem>()!;
        items.Add(item);
        return item;
    }

    public void RemoveWorldItem(WorldItem item)
    {
        items.Remove(item);
        Destroy(item.Owner);
    }
}
