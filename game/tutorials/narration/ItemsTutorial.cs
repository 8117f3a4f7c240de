namespace Vostle;

public sealed class ItemsTutorial() : Remark(
    "items",
    "Potions are primarily manufactured by your Apothecary, but they are also occasionally dropped by monsters in the world. Tap a potion to use it. "
    + "Read more about potions in the Player's Guide.", 12)
{
    protected override bool IsTime() => Profile.data.item_inventory.Count > 0;
}
