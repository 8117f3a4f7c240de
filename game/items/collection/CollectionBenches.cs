namespace Vostle;

public sealed class CollectionBench : BagBench
{
    public override void Open() => OpenBag(21, static () => WorkArea.GoToRegularInventoryScene());
}

/// <summary>The end of the list: free places, the barracks' hint and the expander.</summary>
public sealed class CollectionEndBench : BagBench
{
    public override void Open() => OpenBag(21, static () => WorkArea.GoToRegularInventoryScene(0));
}

/// <summary>A very long list, which scrolls like a short one.</summary>
public sealed class CollectionOfThousandsBench : BagBench
{
    public override void Open()
    {
        OpenBag(2000, static () => WorkArea.GoToRegularInventoryScene());
        Step("throw it along", static () => Screen.view.Velocity = new(0, 3000));
        Check("only what is in view exists", static () => Screen.grid.Shown.Count < 14);
    }
}

public sealed class SaleBench : BagBench
{
    public override void Open() => OpenBag(21, static () =>
    {
        WorkArea.GoToMultiSellScene(static () => WorkArea.GoToRegularInventoryScene());
        foreach (int tile in (int[])[0, 1, 3]) Tap(tile);
    });
}

/// <summary>Two monsters are wanted and chosen, so all others are grey.</summary>
public sealed class ChooseSeveralBench : BagBench
{
    public override void Open() => OpenBag(21, static () =>
    {
        WorkArea.GoToInventoryScene(
            [new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.MIN_RARITY, 1)], "tribute", [], 2,
            static _ => WorkArea.GoToPartyScene(), static () => WorkArea.GoToPartyScene(),
            static (monster, chosen) => chosen.Count < 2 || chosen.Contains(monster), static chosen => chosen.Count == 2);
        foreach (int tile in (int[])[2, 5]) Tap(tile);
    });
}

public sealed class ChooseNobodyBench : BagBench
{
    public override void Open() => OpenBag(1, static () => WorkArea.GoToSingleCharacterSelectorScene(
        [new(InventoryFilterID.COMMON), new(InventoryFilterID.MASTER)], [], static _ => { }, static () => WorkArea.GoToPartyScene(), false, "revive"));
}

public sealed class VaultBench : BagBench
{
    public override void Open() => OpenBag(12, static () =>
    {
        foreach (var monster in Profile.data.character_inventory.TakeLast(7).ToList()) VostleUtil.GetVault().Deposit(monster.id);
        WorkArea.GoToVaultScene(null);
    });
}

public sealed class EmptyVaultBench : BagBench
{
    public override void Open() => OpenBag(3, static () => WorkArea.GoToVaultScene(null));
}
