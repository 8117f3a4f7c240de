using Engine;

namespace Vostle;

/// <summary>Lets the team's columns be used only in part, also after they were rebuilt.</summary>
public sealed class PartyMembersListTutorialHelpers
{
    public PartyMembersList party_members_list;
    /// <summary>The columns with a monster, from left to right.</summary>
    public List<PartyMembersListItem> party_columns = [];
    /// <summary>The columns without a monster. They are always shut: they lead to pages that aren't restricted.</summary>
    private List<FillablePartyMembersListItem> empty_columns = [];

    public void Init(PartyMembersList party_members_list) => this.party_members_list = party_members_list;

    public void ConfigurePartyColumns(bool can_drag, bool can_open_info)
    {
        ResetPartyColumnConfig();
        party_columns = [.. party_members_list.list_container.GetAllInChildren<PartyMembersListItem>().OrderBy(static column => column.Owner.SiblingIndex)];
        empty_columns = party_members_list.list_container.GetAllInChildren<FillablePartyMembersListItem>();
        foreach (var column in party_columns) (column.can_drag, column.can_open_info) = (can_drag, can_open_info);
        foreach (var column in empty_columns) column.button.Interactable = false;
    }

    public void ResetPartyColumnConfig()
    {
        foreach (var column in party_columns) column.can_drag = column.can_open_info = true;
        foreach (var column in empty_columns) column.button.Interactable = true;
    }

    public void MakePartyColumnsUnclickable() => ConfigurePartyColumns(can_drag: true, can_open_info: false);
    public void MakePartyColumnsUndraggable() => ConfigurePartyColumns(can_drag: false, can_open_info: true);
    public void MakePartyColumnsUnusable() => ConfigurePartyColumns(can_drag: false, can_open_info: false);

    public void KeepPartyColumnsUnclickable() => Keep(MakePartyColumnsUnclickable);
    public void KeepPartyColumnsUndraggable() => Keep(MakePartyColumnsUndraggable);
    public void KeepPartyColumnsUnusable() => Keep(MakePartyColumnsUnusable);

    public void ReallowClickability() => Lift(MakePartyColumnsUnclickable);
    public void ReallowDraggability() => Lift(MakePartyColumnsUndraggable);
    public void ReallowUsability() => Lift(MakePartyColumnsUnusable);

    private void Keep(Action mode)
    {
        mode();
        party_members_list.on_sync += mode;
    }

    private void Lift(Action mode)
    {
        ResetPartyColumnConfig();
        if (party_members_list.Exists()) party_members_list.on_sync -= mode;
    }
}
