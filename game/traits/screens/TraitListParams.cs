namespace Vostle;

/// <summary>What the rows of a trait list are for.</summary>
public sealed class TraitListParams
{
    /// <summary>Takes the chosen trait. Without it, the traits can be levelled.</summary>
    public Action<TraitInstance>? on_choose;
    public Action? on_back;
    public CharacterInstance character;
    public PartyID party_id = PartyID.NONE;
    /// <summary>The price of choosing a trait, in gems.</summary>
    public int price;
}
