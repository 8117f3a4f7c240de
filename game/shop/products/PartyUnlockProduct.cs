namespace Vostle;

/// <summary>Room for another party. The party is unlocked as long as the purchase history names this product.</summary>
public sealed class PartyUnlockProduct(string id, string category, int party_idx) : BaseProduct(id, category)
{
    private const int num_parties = 3;

    public readonly int party_idx = party_idx;

    public override bool IsAvailable() =>
        base.IsAvailable() && party_idx < num_parties && Profile.IsPartyUnlocked(party_idx - 1) && !Profile.IsPartyUnlocked(party_idx);

    /// <summary>Who would be in the new party: the best monsters without one, then those of the other parties.</summary>
    /// <returns>The members from the rear to the front.</returns>
    public static IReadOnlyList<CharacterInstance> FindMembers() =>
    [
        .. Profile.data.character_inventory.Where(static character => !character.IsDummy())
            .OrderBy(static character => Profile.IsInAnyParty(character.id)).ThenByDescending(static character => character.level)
            .Take(PartyInstance.max_members).Reverse(),
    ];

    public override void Fulfill()
    {
        foreach (var character in FindMembers()) Profile.AddCharacterToParty(PartyIDHelpers.ToPartyID(party_idx), 0, character.id);
    }
}
