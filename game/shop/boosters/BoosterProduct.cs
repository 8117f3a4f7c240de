/*
 * Delivers booster levels, one fixed level to a product. Fulfill raises the saved level, gives the
 * gems, saves the profile and only then calls the subclass's OnDeliver, which reports the
 * purchase; the drop booster fills the spawn boxes before that. Each subclass names its field of
 * the save through OwnedLevel.
 */
namespace Vostle;

/// <summary>One level of a booster, which helps for ever.</summary>
public abstract class BoosterProduct(string id, string category, int gems, int level) : BaseProduct(id, category)
{
    public readonly int gems = gems;
    public readonly int level = level;

    protected abstract ref int OwnedLevel { get; }

    /// <summary>What the game does at once with the new level.</summary>
    protected abstract void OnDeliver();

    public override void Fulfill()
    {
        // OwnedLevel is a ref, so the assignment writes into the profile's data itself. Max keeps
        // a higher level: level 1 delivered to an owner of level 3 leaves 3, though the gems still
        // come.
        OwnedLevel = Math.Max(OwnedLevel, level);
        GiveGems(gems);
        Profile.SaveLocal();
        OnDeliver();
    }
}

public sealed class AutoTapperProduct(string id, string category, int gems, int level) : BoosterProduct(id, category, gems, level)
{
    protected override ref int OwnedLevel => ref Profile.data.auto_tapper_level;

    protected override void OnDeliver() => VostleAnalytics.BuyAutoTapper(level, AutoTapperHelpers.GetPrice(level));
}

public sealed class GoldBoosterProduct(string id, string category, int gems, int level) : BoosterProduct(id, category, gems, level)
{
    protected override ref int OwnedLevel => ref Profile.data.gold_booster_level;

    protected override void OnDeliver() => VostleAnalytics.BuyGoldBooster(level, GoldBoosterHelpers.GetPrice(level));
}

public sealed class DropBoosterProduct(string id, string category, int gems, int level) : BoosterProduct(id, category, gems, level)
{
    protected override ref int OwnedLevel => ref Profile.data.drop_booster_level;

    protected override void OnDeliver()
    {
        VostleUtil.GetSpawnBoxSyncer()?.FillBoxes();
        VostleAnalytics.BuyDropBooster(level, DropBoosterHelpers.GetPrice(level));
    }
}
