namespace Vostle;

public static class PartyIDHelpers
{
    /// <summary>The order of the seven party badges: single slots first.</summary>
    private static readonly PartyID[] order =
    [
        PartyID.PARTY_0, PartyID.PARTY_1, PartyID.PARTY_2,
        PartyID.PARTY_0y1, PartyID.PARTY_0y2, PartyID.PARTY_1y2, PartyID.PARTY_0y1y2,
    ];

    public static PartyID ToPartyID(int party_idx) => party_idx is >= 0 and <= 2 ? order[party_idx] : PartyID.NONE;

    /// <summary>The slot of a single party, the badge of a combination, -1 for none.</summary>
    public static int ToIdx(PartyID party_id) => Array.IndexOf(order, party_id);
}
