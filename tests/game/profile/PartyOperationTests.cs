using Vostle;

namespace Tests;

public class PartyOperationTests : ProfileFixture
{
    private void Fill(int slot, params long[] members) => Data.parties[slot].members.AddRange(members);

    [Fact]
    public void Parties_open_one_by_one()
    {
        Assert.Equal(1, profile.GetNumParties());
        Build(BuildingID.BARRACKS, 6);
        Assert.Equal(2, profile.GetNumParties());
        Data.shop_state.purchase_history.Add(new() { product_id = "third_team" });
        Assert.Equal(3, profile.GetNumParties());

        Fill(0, 7);
        Fill(2, 7);
        Assert.Equal(PartyID.PARTY_0y2, profile.GetPartyIdOfCharacterId(7));
    }

    [Theory]
    [InlineData(0, 9, new long[] { 9, 2, 3, 4 })]
    [InlineData(0, 4, new long[] { 4, 2, 3, 1 })]
    [InlineData(3, 1, new long[] { 4, 2, 3, 1 })]
    [InlineData(1, 2, new long[] { 1, 2, 3, 4 })]
    [InlineData(4, 9, new long[] { 1, 2, 3, 4 })]
    public void Replacing_swaps_two_members(int idx, long id, long[] expected)
    {
        Fill(0, 1, 2, 3, 4);
        profile.ReplaceCharacterInParty(PartyID.PARTY_0, idx, id);
        Assert.Equal(expected, Data.parties[0].members);
    }

    [Fact]
    public void A_full_party_refuses_even_its_own_members()
    {
        Fill(0, 1, 2, 3, 4, 5);
        profile.AddCharacterToParty(PartyID.PARTY_0, 3, 1);
        profile.AddCharacterToParty(PartyID.PARTY_0, 0, 6);
        Assert.Equal([1, 2, 3, 4, 5], Data.parties[0].members);
    }

    [Theory]
    [InlineData(1, 2, new long[] { 2, 1, 3 })]
    [InlineData(3, 0, new long[] { 3, 1, 2 })]
    [InlineData(9, 99, new long[] { 1, 2, 3, 9 })]
    public void Adding_moves_who_is_there_already(long id, int idx, long[] expected)
    {
        Fill(0, 1, 2, 3);
        profile.AddCharacterToParty(PartyID.PARTY_0, idx, id);
        Assert.Equal(expected, Data.parties[0].members);
    }

    [Theory]
    [InlineData(PartyID.NONE)]
    [InlineData(PartyID.PARTY_0y1)]
    public void Only_single_parties_can_be_asked_for(PartyID party_id) =>
        Assert.Contains($"{party_id}", Assert.Throws<ArgumentException>(() => profile.GetParty(party_id)).Message);

    [Fact]
    public void The_item_bag_holds_six()
    {
        for (int i = 0; i < 8; i++) profile.AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.DROP);
        Assert.Equal(6, Data.item_inventory.Count);

        var second = Data.item_inventory[1];
        profile.DepleteItem(second);
        Assert.DoesNotContain(second, Data.item_inventory);
        Assert.Equal((5, 1), (Data.item_inventory.Count, Data.num_items_used));
    }
}
