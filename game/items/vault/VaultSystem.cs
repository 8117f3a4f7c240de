namespace Vostle;

/// <summary>Keeps monsters outside the bag, for gems.</summary>
public sealed class VaultSystem
{
    /// <summary>The price of a place in the empty vault, in gems, and the factor by which each monster in it raises the next price.</summary>
    private const float first_price = 4, growth = 1.15f;

    public static readonly VaultSystem instance = new();

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public bool HasUnlockedVault() => Profile.data.mono_furthest_map_reached_idx.depth_idx > 0;

    public long GetDepositPrice() => (long)MathF.Ceiling(first_price * MathF.Pow(growth, GetContents().Count));

    public bool CharacterIsVaulted(long id) => GetContents().Exists(character => character.id == id);

    /// <summary>Moves a monster from the bag into the vault. Throws when that is impossible.</summary>
    public void Deposit(long id)
    {
        var bag = Profile.data.character_inventory;
        var character = bag.Find(character => character.id == id) ?? throw new InvalidOperationException("can't vault character that isn't in inventory");
        long price = GetDepositPrice();
        if (Profile.data.gems < price) throw new InvalidOperationException("can't afford to deposit character");

        character.last_deposit_time = QVTime.instance.NowSecs;
        bag.Remove(character);
        GetContents().Add(character);
        Profile.AddGems(-price, SourcesAndSinks.VAULT);
        Profile.SaveLocal();
        VostleAnalytics.DepositIntoVault(character.def.personality, character.def.rarity, price);
    }

    /// <summary>Moves a monster back into the bag, even into a full one. Throws when it isn't in the vault.</summary>
    public void Withdraw(long id)
    {
        var character = GetContents().Find(character => character.id == id)
            ?? throw new InvalidOperationException("can't unvault character that isn't in vault");
        GetContents().Remove(character);
        Profile.data.character_inventory.Add(character);
        Profile.SaveLocal();
        VostleAnalytics.WithdrawFromVault(character.def.personality, character.def.rarity, QVTime.instance.NowSecs - character.last_deposit_time);
    }

    public List<CharacterInstance> GetContents() => Profile.data.character_vault;
}

public static partial class VostleUtil
{
    public static VaultSystem GetVault() => VaultSystem.instance;
}
