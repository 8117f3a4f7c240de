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

    public void Init(int slot_idx, PartyInstance party_instance, PartyID party_id, WorkArea work_area)
    {
        (this.slot_idx, this.party_instance, this.party_id, this.work_area) = (slot_idx, party_instance, party_id, work_area);
        if (!is_bound) require_home.Init(VostleUtil.GetWorld()!, ChooseMonster);
        is_bound = true;
    }

    /// <summary>Whoever comes joins at the back.</summary>
    private void ChooseMonster()
    {
        List<InventoryFilterParams> filters = [new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.EQUIPPABLE, hidden: true)];
        var (to, screens) = (party_id, work_area);
        screens.GoToSingleCharacterSelectorScene(filters, [], character =>
        {
            PartyChanges.Put(character, to, VostleUtil.GetProfile().GetParty(to).members.Count);
            screens.GoToPartyScene(to);
        }, () => screens.GoToPartyScene(to), true, "replace");
    }
}
