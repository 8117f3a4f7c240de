using Engine;

namespace Vostle;

public sealed class ShopMonstersBench() : ShopBench("monsters_page");

/// <summary>One set and one single monster were bought today.</summary>
public sealed class ShopMonstersSoldBench() : ShopBench("monsters_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        foreach (string id in (string[])["creature_set_medium", "creature_single_low"]) catalog.SetQuantity(id, 0);
        LeaveHours(10);
    }
}

/// <summary>The question before a set takes hours.</summary>
public sealed class ShopMonstersAskBench() : ShopBench("monsters_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog) => LeaveHours(130);

    /// <summary>The page is made when it is first seen.</summary>
    protected override void Show(ShopOverlay shop) => Tweens.Later(0.1f, static () =>
    {
        foreach (var set in Objects.FindAll<CharacterSetsListItem>()) set.buy_button.Get<QVButton>()!.Press();
    }).Real();
}
