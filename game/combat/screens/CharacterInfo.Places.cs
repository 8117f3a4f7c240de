/*
 * The handlers behind the party, vault and lock buttons. Joining and swapping go out to a selector
 * scene through work_area; the callback hands the choice to PartyChanges and then opens the party
 * scene, while backing out runs Reopen. The lock is switched, saved and repainted without leaving
 * the page.
 */
namespace Vostle;

/// <summary>The buttons that move the monster between party, bag and vault, and the one that locks it.</summary>
public partial class CharacterInfo
{
    private void InitPartyButtons()
    {
        bool is_in_party = party_id != PartyID.NONE;
        // A monster in PARTY_0 to PARTY_2 gets the swap button and one with NONE can get the join
        // button, so the two are not on together. With another party id both stay off.
        replace_button.Owner.Active = party_id is PartyID.PARTY_0 or PartyID.PARTY_1 or PartyID.PARTY_2;
        equip_button.Owner.Active = !is_in_party && !character.IsDummy() && !vault.CharacterIsVaulted(character.id);
        if (replace_button.Owner.Active) replace_button.Init(ChooseReplacement);
        if (equip_button.Owner.Active) equip_button.Init(ChoosePlace);
    }

    private bool HasReplacement()
    {
        foreach (var other in Profile.data.character_inventory)
            if (other != character && !other.IsDummy()) return true;
        return false;
    }

    private void ChooseReplacement()
    {
        List<InventoryFilterParams> filters = [new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.EQUIPPABLE, hidden: true)];
        work_area.GoToSingleCharacterSelectorScene(filters, [character.id], chosen =>
        {
            // The place is looked up only once the choice is made. Choosing the same monster, or
            // finding no place (a negative idx), changes nothing but still leads to the party.
            int idx = Profile.GetIdxOfCharacterInParty(character.id, party_id);
            if (chosen != character && idx >= 0) PartyChanges.Put(chosen, party_id, idx);
            work_area.GoToPartyScene(party_id);
        }, Reopen, true, "replace");
    }

    private void ChoosePlace() => work_area.GoToPartySelectorScene((to, idx) =>
    {
        PartyChanges.Put(character, to, idx);
        work_area.GoToPartyScene(to);
    }, Reopen);

    private void ToggleLock()
    {
        character.is_locked = !character.is_locked;
        Profile.SaveLocal();
        SyncLockButton();
    }

    /// <summary>Puts the monster into the vault, or takes it out.</summary>
    private void Vault(Action<long> move)
    {
        // Moves first, so that the reopened page reads the new state of the vault.
        move(character.id);
        Reopen();
    }
}
