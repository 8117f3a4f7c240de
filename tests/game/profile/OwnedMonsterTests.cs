using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public class OwnedMonsterTests : ProfileFixture
{
    [Theory]
    [InlineData(0, 0, 0, 20)]
    [InlineData(3, 0, 1, 28)]
    [InlineData(4, 1, 3, 43)]
    [InlineData(9, 5, 5, 77)]
    public void Room_in_the_bag(int barracks, int expander, int depth, int slots)
    {
        Build(BuildingID.BARRACKS, barracks);
        Data.inventory_expander_level = expander;
        Data.mono_furthest_map_reached_idx = new(depth, 0, WorldID.REGULAR);
        Assert.Equal(slots, profile.GetMaxNumCharacters());
    }

    [Fact]
    public void Party_members_take_no_room_and_captures_waiting_for_a_reroll_do()
    {
        for (int i = 0; i < 20; i++) Give(WARRIOR);
        var extra = profile.CreateCharacter(CharacterDefStore.Get(MAGE), true, 1, null);
        Assert.False(profile.AddCharacterToInventory(extra, CharacterSourcesAndSinks.DROP, ignore_limit: false));

        profile.AddCharacterToParty(PartyID.PARTY_0, 0, Data.character_inventory[0].id);
        Assert.True(profile.AddCharacterToRerollInventory(extra, CharacterSourcesAndSinks.DROP, ignore_limit: false));
        Assert.Equal(20, profile.GetTotalNumCharactersInBag());
        Assert.False(profile.AddCharacterToRerollInventory(extra, CharacterSourcesAndSinks.DROP, ignore_limit: false));
    }

    [Fact]
    public void The_third_party_protects_its_members_while_the_second_is_locked()
    {
        Data.shop_state.purchase_history.Add(new() { product_id = "third_team" });
        var member = Give(WARRIOR);
        profile.AddCharacterToParty(PartyID.PARTY_2, 0, member.id);

        Assert.Equal(2, profile.GetNumParties());
        Assert.Equal(PartyID.NONE, profile.GetPartyIdOfCharacterId(member.id));
        Assert.Equal(PartyID.PARTY_2, profile.GetPartiesWith(member.id));
        Assert.False(profile.CanSpare(member));
    }

    [Fact]
    public void A_monster_that_is_gone_leaves_its_parties()
    {
        var (sold, kept) = (Give(WARRIOR), Give(MAGE));
        foreach (var party in Data.parties) party.members.AddRange([sold.id, kept.id]);

        profile.SellCharacter(sold.id);

        Assert.All(Data.parties, party => Assert.Equal([kept.id], party.members));
    }

    [Fact]
    public void The_vault_sells_nothing()
    {
        var vaulted = Give(WARRIOR);
        Data.character_inventory.Remove(vaulted);
        Data.character_vault.Add(vaulted);

        profile.SellCharacter(vaulted.id);

        Assert.Equal((0, 0, 1), (Data.gold, Data.num_characters_sold, Data.character_vault.Count));
    }

    [Fact]
    public void Rerolls_are_free_once_they_are_sure()
    {
        Assert.Equal((0.3f, 5), (profile.GetRerollChance(CharacterRarity.COMMON), profile.GetRerollPrice(CharacterRarity.COMMON)));
        Assert.Equal((1, 0), (profile.GetRerollChance(CharacterRarity.RARE), profile.GetRerollPrice(CharacterRarity.RARE)));
    }

    [Fact]
    public void The_expander_takes_gems_up_to_its_last_level()
    {
        Data.gems = 1200;
        for (int i = 0; i < 7; i++) profile.BuyNextInventoryExpanderLevel();
        Assert.Equal((5, 50), (Data.inventory_expander_level, Data.gems));
    }
}
