using Engine;

namespace Vostle;

/// <summary>A row with a trait, and what it does at its highest level.</summary>
public sealed class TraitsGuideListItem : Component
{
    private const int highest_level = 20;
    private const string same_tribe = "SAME TRIBE";

    private static readonly Dictionary<string, object> any_tribe = new() { ["tribe"] = same_tribe, ["affected_tribe"] = same_tribe };

    public SimpleTraitIcon icon;
    public Label name;
    public Label description;

    /// <summary>Without details, the caller writes the description itself.</summary>
    public void Init(TraitDef def, bool has_details)
    {
        icon.Init(def.trait_id);
        name.Text = TraitHelpers.GetLocalizedName(def.trait_id);
        if (!has_details) return;
        if (def.type == TraitType.LEARNABLE) name.Text += $"<voffset=2><size=8> {TraitDefHelpers.GetMetaString(def)}</size></voffset>";
        description.Text = TraitHelpers.GetLocalizedDescription(def.trait_id, new(def, highest_level), new(), any_tribe);
    }
}
