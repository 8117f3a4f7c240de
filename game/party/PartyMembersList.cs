using Engine;

namespace Vostle;

/// <summary>The party screen.</summary>
public sealed class PartyMembersList : Component
{
    public Template list_item_fab;
    public Template filler_fab;
    public Template? third_team_dialog_fab;
    /// <summary>Each holds what it shows for a party that lives, for one that doesn't, and while it is locked.</summary>
    public List<QVButton> tab_buttons;
    public SceneObject tab_bg_2;
    public SceneObject tab_bg_3;
    public QVButton party_switch_button;
    public Label party_switch_text;
    public QVButton compendium_button;
    public QVButton cycle_button;
    public SceneObject list_container;
    public SceneObject headings_0;
    public SceneObject headings_1;

    public PlayScene play_scene;
    public WorkArea work_area;
    public PartyInstance party;

    public void Init(PlayScene play_scene, WorkArea work_area, PartyInstance party)
    {
        this.play_scene = play_scene;
        this.work_area = work_area;
        SetParty(party);
    }

    public void SetParty(PartyInstance party) => this.party = party;
}
