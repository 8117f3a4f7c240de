namespace Vostle;

/// <summary>Keeps monsters outside the bag, for gems.</summary>
public sealed class VaultSystem
{
    public bool HasUnlockedVault() => VostleUtil.GetProfile().data.mono_furthest_map_reached_idx.depth_idx > 0;

    public long GetDepositPrice() => 0;

    public bool CharacterIsVaulted(long id) => GetContents().Exists(character => character.id == id);

    /// <summary>Throws when it can't be done.</summary>
    public void Deposit(long id) { }

    /// <summary>Throws when it can't be done.</summary>
    public void Withdraw(long id) { }

    public List<CharacterInstance> GetContents() => VostleUtil.GetProfile().data.character_vault;
}
