namespace Vostle;

[Flags]
public enum PartyID
{
    NONE        = 0,
    PARTY_0     = 1,
    PARTY_1     = 2,
    PARTY_0y1   = 3,
    PARTY_2     = 4,
    PARTY_0y2   = 5,
    PARTY_1y2   = 6,
    PARTY_0y1y2 = 7,
}
