/*
 * Gives each kind of bundle its own form of DealListItem: the stage's colour, what stands on the
 * shelf and which product's end is counted down. The base Init stores product before it asks for
 * Color, calls Fill and reads TimedId, so the overrides may use product. A kind without a TimedId
 * shows no time, and its button takes unavailable to mean owned.
 */
using Engine;

namespace Vostle;

/// <summary>A starter pack. Both end at the same moment.</summary>
public sealed class NBPListItem : DealListItem<NBPProduct>
{
    protected override string Color => product!.Id == VostleProductID.new_buyer_promo ? "green" : "blue";
    /// <summary>
    /// Both packs ask the catalog for the end of the large one, so their countdowns agree.
    /// </summary>
    protected override string TimedId => VostleProductID.new_buyer_promo;
    protected override string LargestUnit => "";

    protected override void Fill(NBPProduct product) => AddMonsters(product.GetCharacters(), show_trait: true);
}

public sealed class BoostBundleListItem : DealListItem<BundleProduct>
{
    protected override string Color => "violet";

    /// <summary>The boosters' pictures leave room for stars, which hang on the front of the boards.</summary>
    protected override void Fill(BundleProduct product)
    {
        // The lower edge goes to 3 - 8 = -5. The booster template keeps 8 units free for stars, so
        // the pictures begin at -5 + 8 = 3, level with the front of the boards.
        shelf.Get<Rectangle>()!.EdgeMin = new(0, DealsTemplate.front - DealsTemplate.room_for_stars);
        foreach (var booster in product.GetContents()) AddThing(((BaseProduct)booster).GetMetadataSprite("icon"));
    }
}

public sealed class TowerBundleListItem : DealListItem<TowerBundleProduct>
{
    protected override string Color => "gold";

    protected override void Fill(TowerBundleProduct product) => AddMonsters(product.GetCharacters(), show_trait: false);
}

public sealed class AetherBundleListItem : DealListItem<AetherBundleProduct>
{
    /// <summary>
    /// Set in Fill, so it keeps the boss whose portrait is on the shelf, while the product may move
    /// on to another. DealsPage compares the two through IsOutdated and replaces the row.
    /// </summary>
    private CharacterPersonality boss;

    public Sprite ticket_spr;

    /// <summary>Whether the row was made for the boss of an earlier portal.</summary>
    public bool IsOutdated => boss != product!.GetBossPersonality();

    protected override string Color => "violet";
    protected override string TimedId => VostleProductID.aether_bundle;

    protected override void Fill(AetherBundleProduct product)
    {
        boss = product.GetBossPersonality();
        AddMonsters([boss], show_trait: false);
        AddThing(ticket_spr);
    }

    protected override string Describe(AetherBundleProduct product) =>
        Texts.Get("AETHER_BUNDLE_DESCRIPTION", ("boss_drop_personality", CharacterDataHelpers.GetLocalizedString(product.GetBossPersonality())));
}

public sealed class AccursedBundleListItem : DealListItem<AccursedBundleProduct>
{
    public Sprite amplifier_spr;

    protected override string Color => "red";
    protected override string TimedId => product!.Id;

    protected override void Fill(AccursedBundleProduct product)
    {
        AddMonsters(product.GetMonsters(), show_trait: true);
        AddThing(amplifier_spr);
    }
}
