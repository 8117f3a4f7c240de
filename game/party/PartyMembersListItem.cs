using Engine;

namespace Vostle;

/// <summary>A monster's column on the party screen.</summary>
public sealed class PartyMembersListItem : Component
{
    public Template filler_fab;
    /// <summary>Its upper edge shows the rarity.</summary>
    public Image card;
    public CharacterPortrait portrait;
    public Label level_text;
    public Label str_text;
    public Label vit_text;
    public Label int_text;
    public Label spd_text;
    public Label fus_text;
    public Label dps_text;
    public Label hps_text;
    public TraitIconList trait_list;
    public CharacterLevelButton level_up_button;
    public QVButton item_button;
}
