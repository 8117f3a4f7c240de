namespace Vostle;

/// <summary>One filter of a monster list; <see cref="param_0"/> means what the filter says it means.</summary>
public sealed class InventoryFilterParams
{
    public InventoryFilterID filter_id;
    public int param_0;
    public int param_1;
    /// <summary>Applies, but isn't named on the filter button and survives the player's own choice.</summary>
    public bool hidden;

    public InventoryFilterParams() { }

    public InventoryFilterParams(InventoryFilterID filter_id, int param_0 = 0, int param_1 = 0, bool hidden = false)
    {
        this.filter_id = filter_id;
        this.param_0 = param_0;
        this.param_1 = param_1;
        this.hidden = hidden;
    }
}
