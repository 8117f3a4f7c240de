using Engine;

namespace Vostle;

/// <summary>An empty column of the party screen. A tap looks for somebody to fill it.</summary>
public sealed class FillablePartyMembersListItem : Component
{
    private bool is_bound;

    public QVButton button;
    public RequireHomeButton require_home;
    public PartyInstance party_instance;
    public PartyID party_id = PartyID.PARTY_0;
    public WorkArea work_area;
    public int slot_idx;

    public void Init(int slot_idx, PartyInstance party_instance, PartyID party_id)
    {
        (this.slot_idx, this.party_instance, this.party_id) = (slot_idx, party_instance, party_id);
        if (!is_bound) require_home.Init(ChooseMonster);
        is_bound = true;
    }

    /// <summary>Lets the player choose a monster, which joins at the back of the party.</summary>
    private void ChooseMonster()
    {
        List<InventoryFilterParams> filters = [new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.EQUIPPABLE, hidden: true)];
        // This column may serve another party by the time of the answer.
        var to = party_id;
        work_area.GoToSingleCharacterSelectorScene(filters, [], character =>
        {
            PartyChanges.Put(character, to, VostleUtil.GetProfile().GetParty(to).members.Count);
            work_area.GoToPartyScene(to);
        }, () => work_area.GoToPartyScene(to), true, "replace");
    }
}
