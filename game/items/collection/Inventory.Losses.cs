using Engine;

namespace Vostle;

/// <summary>Nobody is lost by mistake: who will be gone is named, and who has been raised, or is wanted at the altar, goes only after a question.</summary>
public partial class Inventory
{
    /// <summary>Up to here a few taps bring back what was lost.</summary>
    internal const int cheap_level = 4;
    private const float heading_room = 220, gain_height = 14;

    private string loss = "";

    public Label question_text;
    public Label sale_question_text;

    /// <summary>They are used up or sold.</summary>
    private bool MayLoseChosen => loss != "" || confirm_button == confirm_sale_button;

    /// <summary>Unless it is the altar that takes them.</summary>
    private bool MustSpareAltar => MayLoseChosen && !current_filters.Exists(static filter => filter.filter_id == InventoryFilterID.FULFILLS_TRIBUTE);

    private bool MustAsk() => (question_text.Text = FindQuestion()) != "";

    /// <summary>Why one might regret it, or "".</summary>
    private string FindQuestion()
    {
        if (!MayLoseChosen || IsLevelWanted()) return "";
        if (MustSpareAltar && selected_characters.Exists(static chosen => chosen.IsDummy())) return "a dummy?";
        var needed = GetNeededRarity();
        var rarest = selected_characters.Select(static chosen => chosen.def.rarity).DefaultIfEmpty().Max();
        if (MustSpareAltar && rarest > needed) return $"{(rarest == CharacterRarity.EPIC ? "an" : "a")} {Skin.NameOf(rarest)}?";
        long highest = selected_characters.Select(static chosen => chosen.level).DefaultIfEmpty().Max();
        if (highest > cheap_level) return $"LVL {highest}?";
        return MustSpareAltar && selected_characters.Exists(chosen => profile.IsMissedAtAltar(chosen.def, selected_characters)) ? "a wanted one?" : "";
    }

    /// <summary>Where nothing is asked for, say at the merchant's, only common ones go without a question: levels will cost rare ones.</summary>
    private CharacterRarity GetNeededRarity() =>
        current_filters.Find(static filter => filter.filter_id == InventoryFilterID.MIN_RARITY) is { } filter ? (CharacterRarity)filter.param_0 : CharacterRarity.COMMON;

    /// <param name="loss">What becomes of the chosen ones. Nobody loses them by a tap that was meant for what stood there before.</param>
    public void WarnOfLoss(string loss)
    {
        loss_text.Text = this.loss = loss;
        if (loss == "") return;
        view.Owner.Add(new SettlesFirst());
        loss_row.Active = true;
        title_text.Owner.SetParent(loss_row);
        title_text.Owner.Get<Rectangle>()!.Anchored = new(5, -4);
        // A chosen one's tick rises above its card.
        grid.Insets = grid.Insets with { Top = grid.Insets.Top + 4 };
    }

    /// <summary>Nobody should have to pay first to see what it brings.</summary>
    public void PromiseGain(string gain)
    {
        if (gain == "") return;
        gain_text.Text = gain;
        grid.Insets = grid.Insets with { Top = grid.Insets.Top + gain_height };
    }

    /// <summary>By their names, since a list shows only pictures, and may hide some of the chosen. That matters more than what the list is for.</summary>
    private void NameLosses()
    {
        if (loss == "") return;
        var kinds = selected_characters.GroupBy(static chosen => chosen.def_id).ToList();
        loss_text.Text = kinds.Count == 0 ? loss : "Gone: " + string.Join(", ", kinds.Select(kind => Name(kind) + (IsLast(kind) ? " (your last)" : "")));
        if (kinds.Count > 1 && loss_text.PreferredSize.X > heading_room) loss_text.Text = Abbreviate(kinds);
        title_text.Owner.Active = title_text.PreferredSize.X + loss_text.PreferredSize.X <= heading_room;
    }

    /// <summary>One is named, and it is still said how many are the last of their kind.</summary>
    private string Abbreviate(List<IGrouping<long, CharacterInstance>> kinds)
    {
        var named = kinds.FindLast(IsLast) ?? kinds[^1];
        int num_last = kinds.Count(IsLast);
        return $"Gone: {Name(named)}{(num_last == 1 ? " (your last)" : "")} + {selected_characters.Count - named.Count()}{(num_last > 1 ? $" ({num_last} are your last)" : "")}";
    }

    private static string Name(IGrouping<long, CharacterInstance> kind) =>
        (kind.Count() > 1 ? $"{kind.Count()} x " : "") + CharacterDataHelpers.GetLocalizedString(kind.First().def.personality);

    private bool IsLast(IGrouping<long, CharacterInstance> kind) =>
        !profile.data.character_inventory.Exists(other => other.def_id == kind.Key && !selected_characters.Contains(other));

    private bool IsLevelWanted() =>
        current_filters.Exists(static filter => filter.filter_id == InventoryFilterID.MIN_LEVEL);
}
