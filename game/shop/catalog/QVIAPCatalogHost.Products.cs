/*
 * Fills the catalog with the products that don't rotate. Created calls AddProducts once
 * shop_state, inventory_resolver and product_factory are set, and adds the day's monsters and the
 * boxes after it. The products fall into two groups: the endless ones get no stock record here,
 * and what has no record doesn't sell out, while the others start with a stock of 1. MakeLevels
 * builds the five levels of each booster.
 */
using static Vostle.CharacterPersonality;
using static Vostle.CharacterRarity;
using Category = Vostle.VostleProductCategory;

namespace Vostle;

/// <summary>What the shop sells every day, in the order of its pages. The monsters of the day and the boxes of the week come with the rotation.</summary>
public sealed partial class QVIAPCatalogHost
{
    private void AddProducts()
    {
        const CharacterRarity none = CharacterRarity.NONE;
        var make = product_factory;
        // The monsters in these chests come with the first purchase only.
        var medium_bonus = HasPurchased("gems_medium") ? none : LEGENDARY;
        // The history is read while the catalog is built, and the bonus goes into the product's
        // constructor. Grant logs to the same history, so a chest from a promo code counts as the
        // first purchase too.
        var massive_bonus = HasPurchased("gems_massive") ? none : MASTER;
        // GetProductsByCategory keeps the order of the list, so moving a line within its category
        // moves the product in what a page gets.
        IProduct[] endless =
        [
            make.CreateGemProduct("gems_tiny",    Category.gems, 100,  none),
            make.CreateGemProduct("gems_small",   Category.gems, 225,  none),
            make.CreateGemProduct("gems_medium",  Category.gems, 500,  medium_bonus),
            make.CreateGemProduct("gems_large",   Category.gems, 1400, none),
            make.CreateGemProduct("gems_massive", Category.gems, 3500, massive_bonus),

            make.CreateTicketProduct("tickets_tiny",    Category.tickets, 50),
            make.CreateTicketProduct("tickets_small",   Category.tickets, 115),
            make.CreateTicketProduct("tickets_medium",  Category.tickets, 250),
            make.CreateTicketProduct("tickets_large",   Category.tickets, 700),
            make.CreateTicketProduct("tickets_massive", Category.tickets, 1750),

            make.CreateMonsterPackProduct("monster_pack_low",    Category.packs, [COMMON, COMMON, RARE, EPIC]),
            make.CreateMonsterPackProduct("monster_pack_medium", Category.packs, [COMMON, RARE, EPIC, LEGENDARY]),
            make.CreateMonsterPackProduct("monster_pack_high",   Category.packs, [EPIC, EPIC, LEGENDARY, MASTER]),

            make.CreateWarpProduct("warp_small",  Category.warps, hours: 6),
            make.CreateWarpProduct("warp_medium", Category.warps, hours: 24),
            make.CreateWarpProduct("warp_large",  Category.warps, hours: 72),

            make.CreateWormholeProduct("wormhole_small",  Category.wormholes, num_dimensions: 0, outpost_idx: 0),
            make.CreateWormholeProduct("wormhole_medium", Category.wormholes, num_dimensions: 0, outpost_idx: 4),
            make.CreateWormholeProduct("wormhole_large",  Category.wormholes, num_dimensions: 1, outpost_idx: 0),

            make.CreatePotionProduct("potions_health_large",     Category.potions, ItemType.LARGE_HP_POTION),
            make.CreatePotionProduct("potions_defense_large",    Category.potions, ItemType.LARGE_DEF_POTION),
            make.CreatePotionProduct("poptions_speed_large",     Category.potions, ItemType.LARGE_ATK_SPEED_POTION),
            make.CreatePotionProduct("potions_attack_large",     Category.potions, ItemType.LARGE_ATK_POTION),
            make.CreatePotionProduct("potions_holy_water_large", Category.potions, ItemType.LARGE_HOLY_WATER),
            make.CreatePotionProduct("potions_avoid_large",      Category.potions, ItemType.LARGE_AVOID_POTION),
            make.CreatePotionProduct("potions_revive",           Category.potions, ItemType.REVIVE),

            make.CreatePartyUnlockProduct("third_team", Category.etc, party_idx: 2),
        ];
        // The first level of a booster, which costs money, brings gems.
        IProduct[] tappers = MakeLevels((level, gems) => make.CreateAutoTapperProduct($"auto_tapper_{level - 1}", Category.auto_tapper_levels, gems, level));
        // The ids run one behind the levels, and the first has no number: level 1 is
        // "gold_booster", level 2 "gold_booster_1", level 5 "gold_booster_4". The auto tapper
        // differs, as its level 1 is "auto_tapper_0". The price table uses the same ids.
        IProduct[] gold = MakeLevels((level, gems) =>
            make.CreateGoldBoosterProduct(level == 1 ? "gold_booster" : $"gold_booster_{level - 1}", Category.gold_booster_levels, gems, level));
        IProduct[] drops = MakeLevels((level, gems) =>
            make.CreateDropBoosterProduct(level == 1 ? "drop_booster" : $"drop_booster_{level - 1}", Category.drop_booster_levels, gems, level));
        // The bundle holds the same objects that are sold singly, so the three arrays must be
        // built first. Its stock is a record of its own under "boosts_bundle".
        IProduct[] once =
        [
            .. tappers, .. gold, .. drops,
            make.CreateBundleProduct("boosts_bundle",     Category.bundles, [tappers[0], gold[0], drops[0]]),
            make.CreateNBPProduct("starter_pack",         Category.deals, [RED_WYVERN, GREEN_WYVERN, NYMPH], gems: 300, level: 30),
            make.CreateNBPProduct("starter_pack_small",   Category.deals, [ELDER, SPHINX, MANTICORE],        gems: 150, level: 30),
            make.CreateTowerBundleProduct("tower_bundle", Category.deals, [GREATER_DUMMY_MASTER, GREATER_DUMMY_MASTER, GREATER_DUMMY_MASTER], gems: 300),
            make.CreateAetherBundleProduct("aether_bundle",     Category.deals, tickets: 250, monster_level: 30),
            make.CreateAccursedBundleProduct("accursed_bundle", Category.deals, monster_level: 30),
        ];
        foreach (var product in (IProduct[])[.. endless, .. once]) catalog_model.AddProduct(product);
        // The resolver answers -1 without a record, so a new save gets 1 of each, while a product
        // that was sold keeps its 0 and doesn't come back at the next start. The host's own
        // GetQuantity won't do here, as it turns a missing record into int.MaxValue. This must
        // also run before StartNBPCountdown, because SetEndDate adds a missing record with
        // unlimited stock.
        foreach (var product in once)
            if (inventory_resolver.GetQuantity(product.Id) < 0) SetQuantity(product.Id, 1);
    }

    /// <summary>
    /// Makes levels 1 to 5 in order, so index 0 is level 1, which the boosts bundle relies on.
    /// Level 1 comes with 150 gems; the others pass 0, for which GiveGems does nothing.
    /// </summary>
    private static IProduct[] MakeLevels(Func<int, int, IProduct> make) => [.. Enumerable.Range(1, 5).Select(level => make(level, level == 1 ? 150 : 0))];
}
