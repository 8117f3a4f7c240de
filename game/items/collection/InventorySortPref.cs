namespace Vostle;

/// <summary>Saved: the order the player chose for one monster list.</summary>
public sealed class InventorySortPref
{
    public string key = "";
    public InventorySort sort;

    public InventorySortPref() { }

    public InventorySortPref(string key, InventorySort sort)
    {
        this.key = key;
        this.sort = sort;
    }
}
