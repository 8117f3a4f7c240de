using Engine;

namespace Vostle;

/// <summary>Who has been raised is used up or sold only after a question.</summary>
public partial class Inventory
{
    /// <summary>Up to here a level costs gold alone.</summary>
    private const int cheap_level = 10;

    /// <summary>The question.</summary>
    public Label raised_text;
    public Label raised_sale_text;

    private bool MustAskForRaised()
    {
        if (loss_text.Text == "" && confirm_button != confirm_sale_button || IsLevelWanted()) return false;
        long highest = selected_characters.Select(static chosen => chosen.level).DefaultIfEmpty().Max();
        raised_text.Text = $"LVL {highest}?";
        return highest > cheap_level;
    }

    private bool IsLevelWanted() =>
        current_filters.Exists(static filter => filter.filter_id is InventoryFilterID.MIN_LEVEL or InventoryFilterID.FULFILLS_TRIBUTE);
}
