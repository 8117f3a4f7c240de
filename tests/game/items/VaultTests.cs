/*
 * Tests the vault, which takes monsters out of the inventory for gems and gives them back. Deposit
 * and Withdraw either succeed as a whole or throw and leave gems, inventory and vault as they
 * were.
 */
using Vostle;

namespace Tests;

public sealed class VaultTests : ProfileFixture
{
    private readonly VaultSystem vault = VostleUtil.GetVault();

    [Fact]
    public void Each_monster_makes_the_next_one_dearer()
    {
        // Exactly the sum of the five prices, so the last deposit leaves 0.
        Data.gems = 4 + 5 + 6 + 7 + 7;
        var prices = new List<long>();
        for (int i = 0; i < 5; i++)
        {
            prices.Add(vault.GetDepositPrice());
            vault.Deposit(Give(CharacterPersonality.TOAD).id);
        }
        Assert.Equal([4, 5, 6, 7, 7], prices);
        Assert.Equal((0L, 5, 0), (Data.gems, vault.GetContents().Count, Data.character_inventory.Count));

        var back = vault.GetContents()[2];
        // Saves what is pending first, so the new revision below can come only from the
        // withdrawal.
        profile.SaveQueued();
        string? saved = Data.revision;
        vault.Withdraw(back.id);
        profile.SaveQueued();
        Assert.NotEqual(saved, Data.revision);
        Assert.Equal([back], Data.character_inventory);
        // Four monsters remain, and the fifth place costs 7 as before.
        Assert.Equal(7, vault.GetDepositPrice());
    }

    [Fact]
    public void What_cannot_be_done_changes_nothing()
    {
        var monster = Give(CharacterPersonality.TOAD);
        // One gem short of the first price, 4.
        Data.gems = 3;
        Assert.Throws<InvalidOperationException>(() => vault.Deposit(monster.id));
        Assert.Throws<InvalidOperationException>(() => vault.Withdraw(monster.id));
        Assert.Throws<InvalidOperationException>(() => vault.Deposit(999));
        Assert.Equal((3L, 1, 0), (Data.gems, Data.character_inventory.Count, vault.GetContents().Count));
    }
}
