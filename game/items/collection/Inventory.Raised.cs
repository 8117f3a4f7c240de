using Engine;

namespace Vostle;

/// <summary>Who has been raised is used up only after a question.</summary>
public partial class Inventory
{
    /// <summary>Up to here a level costs gold alone.</summary>
    private const int cheap_level = 10;

    private string? usual_confirm_text;

    /// <summary>True: it has only asked. A second press counts, unless the choice has changed.</summary>
    private bool AsksForRaised()
    {
        if (usual_confirm_text != null || loss_text.Text == "" || IsLevelWanted()) return false;
        long highest = selected_characters.Max(static chosen => chosen.level);
        if (highest <= cheap_level) return false;
        var label = confirm_button.Owner.GetInAll<Label>()!;
        usual_confirm_text = label.Text;
        label.Text = $"LVL {highest}?";
        confirm_button.Get<RaisedFace>()!.Color = ButtonColor.GOLD;
        return true;
    }

    private bool IsLevelWanted() =>
        current_filters.Exists(static filter => filter.filter_id is InventoryFilterID.MIN_LEVEL or InventoryFilterID.FULFILLS_TRIBUTE);

    private void ForgetQuestion()
    {
        if (usual_confirm_text == null) return;
        confirm_button.Owner.GetInAll<Label>()!.Text = usual_confirm_text;
        confirm_button.Get<RaisedFace>()!.Color = ButtonColor.GREEN;
        usual_confirm_text = null;
    }
}
