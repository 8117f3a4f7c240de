using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    public PartyInstance GetParty(int idx) => data.parties[idx];

    /// <summary>Takes a single party, no combination.</summary>
    public PartyInstance GetParty(PartyID party_id)
    {
        int idx = PartyIDHelpers.ToIdx(party_id);
        return idx >= 0 && idx < data.parties.Count
            ? data.parties[idx]
            : throw new ArgumentException($"can't retrieve party with party_id {party_id}");
    }

    public void SetParty(int idx, PartyInstance party)
    {
        data.parties[idx] = party;
        SaveLocal();
    }

    public int GetPartyIdx(PartyInstance party) => data.parties.IndexOf(party);

    public int GetNumParties() => Enumerable.Range(0, data.parties.Count).Count(IsPartyUnlocked);

    /// <summary>The third party is bought, so it may be open while the second isn't.</summary>
    public bool IsPartyUnlocked(int party_idx) => party_idx switch
    {
        0 => true,
        1 => GetBuildingLevel(BuildingID.BARRACKS) > (int)BarracksLevels.SECOND_PARTY,
        2 => data.shop_state.purchase_history.Exists(purchase => purchase.product_id == "third_team"),
        _ => false,
    };

    /// <summary>Walks every slot, unlike <see cref="GetNumParties"/>, which only counts them.</summary>
    public IEnumerable<PartyInstance> GetUnlockedParties() => data.parties.Where((_, idx) => IsPartyUnlocked(idx));

    /// <summary>Decides whether a monster may be sold, consumed, vaulted or fused.</summary>
    public bool IsInAnyParty(long character_id) => GetPartiesWith(character_id) != PartyID.NONE;

    /// <summary>Every open party that holds the monster.</summary>
    public PartyID GetPartiesWith(long character_id)
    {
        var party_id = PartyID.NONE;
        for (int i = 0; i < data.parties.Count; i++)
            if (data.parties[i].members.Contains(character_id) && IsPartyUnlocked(i)) party_id |= PartyIDHelpers.ToPartyID(i);
        return party_id;
    }

    /// <summary>Does not save: the change of parties on the map does, when it is through.</summary>
    public void SetActivePartyIdx(PartyID party_id)
    {
        data.active_party_id = party_id;
        on_change_active_party.Raise(PartyIDHelpers.ToIdx(party_id));
    }

    /// <summary>Of the first <see cref="GetNumParties"/> slots only: <see cref="GetPartiesWith"/> knows them all.</summary>
    public PartyID GetPartyIdOfCharacterId(long character_id)
    {
        var party_id = PartyID.NONE;
        for (int i = GetNumParties() - 1; i >= 0; i--)
            if (data.parties[i].members.Contains(character_id)) party_id |= PartyIDHelpers.ToPartyID(i);
        return party_id;
    }

    /// <summary>Without a party, the one that holds the monster.</summary>
    public int GetIdxOfCharacterInParty(long character_id, PartyID party_id)
    {
        if (party_id == PartyID.NONE) party_id = GetPartyIdOfCharacterId(character_id);
        return party_id == PartyID.NONE ? -1 : GetParty(party_id).members.IndexOf(character_id);
    }

    /// <summary>Two members of one party swap places.</summary>
    public void ReplaceCharacterInParty(PartyID party, int idx, long character_id)
    {
        int slot = PartyIDHelpers.ToIdx(party);
        if (slot < 0 || slot >= data.parties.Count || idx >= data.parties[slot].members.Count) return;
        var instance = data.parties[slot];
        long displaced = instance.members[idx];
        if (displaced == character_id) return;

        int old_idx = instance.members.IndexOf(character_id);
        instance.ReplaceMember(idx, character_id);
        if (old_idx >= 0) instance.AddMember(displaced, old_idx);
        SaveLocal();
    }

    public void MoveCharacterInParty(PartyID party_id, int src_idx, int dest_idx)
    {
        GetParty(party_id).MoveMember(src_idx, dest_idx);
        SaveLocal();
    }

    public void AddCharacterToParty(PartyID party_id, int idx, long character_id)
    {
        var party = GetParty(party_id);
        party.AddMember(character_id, Math.Min(idx, party.members.Count));
        SaveLocal();
    }
}
