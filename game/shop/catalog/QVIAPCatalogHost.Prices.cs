/*
 * Lists what each product costs and turns the list into the resolver that BaseProduct asks. The
 * host's Created calls CreateLocalPriceResolver and hands the result to the product factory before
 * any product is made. The amounts are those without a discount: BaseProduct.Price takes a
 * promotion off a copy and drops the fraction, so 15 gems with 0.3 off cost 10.
 */
namespace Vostle;

public sealed partial class QVIAPCatalogHost
{
    /// <summary>
    /// An id must match the one its product is made with, letter for letter: a product without an
    /// entry can be made, but throws as soon as its price is read. An id listed twice throws while
    /// the resolver is filled. Currencies are compared as lower-case text. The boosters' gem prices
    /// also stand in GoldBoosterHelpers.GetPrice, which the analytics use, so change both together:
    /// "gold_booster_1" is level 2, 100 * (2 - 1) = 100, and "gold_booster_4" is level 5, 500.
    /// </summary>
    private static readonly (string id, decimal amount, string currency)[] prices =
    [
        ("gems_tiny",                 4.99m,  "usd"),
        ("gems_small",                9.99m,  "usd"),
        ("gems_medium",               19.99m, "usd"),
        ("gems_large",                49.99m, "usd"),
        ("gems_massive",              99.99m, "usd"),
        ("warp_small",                15,     "gems"),
        ("warp_medium",               50,     "gems"),
        ("warp_large",                100,    "gems"),
        ("wormhole_small",            300,    "gems"),
        ("wormhole_medium",           200,    "gems"),
        ("wormhole_large",            500,    "gems"),
        ("potions_health_large",      5,      "gems"),
        ("potions_attack_large",      8,      "gems"),
        ("potions_defense_large",     5,      "gems"),
        ("poptions_speed_large",      5,      "gems"),
        ("potions_revive",            10,     "gems"),
        ("potions_holy_water_large",  8,      "gems"),
        ("potions_avoid_large",       8,      "gems"),
        ("drop_booster",              9.99m,  "usd"),
        ("drop_booster_1",            100,    "gems"),
        ("drop_booster_2",            200,    "gems"),
        ("drop_booster_3",            300,    "gems"),
        ("drop_booster_4",            500,    "gems"),
        ("gold_booster",              9.99m,  "usd"),
        ("gold_booster_1",            100,    "gems"),
        ("gold_booster_2",            200,    "gems"),
        ("gold_booster_3",            300,    "gems"),
        ("gold_booster_4",            500,    "gems"),
        ("auto_tapper_0",             9.99m,  "usd"),
        ("auto_tapper_1",             100,    "gems"),
        ("auto_tapper_2",             200,    "gems"),
        ("auto_tapper_3",             300,    "gems"),
        ("auto_tapper_4",             500,    "gems"),
        ("boosts_bundle",             19.99m, "usd"),
        ("tower_bundle",              19.99m, "usd"),
        ("creature_set_low",          9.99m,  "usd"),
        ("creature_set_medium",       19.99m, "usd"),
        ("creature_set_high",         39.99m, "usd"),
        ("creature_single_low",       30,     "gems"),
        ("creature_single_medium",    150,    "gems"),
        ("creature_single_high",      750,    "gems"),
        ("creature_box_low",          10,     "gems"),
        ("creature_box_medium",       75,     "gems"),
        ("creature_box_high",         150,    "gems"),
        ("creature_box_low_reset",    20,     "gems"),
        ("creature_box_medium_reset", 150,    "gems"),
        ("creature_box_high_reset",   300,    "gems"),
        ("starter_pack",              19.99m, "usd"),
        ("starter_pack_small",        9.99m,  "usd"),
        ("monster_pack_low",          40,     "tickets"),
        ("monster_pack_medium",       100,    "tickets"),
        ("monster_pack_high",         500,    "tickets"),
        ("tickets_tiny",              4.99m,  "usd"),
        ("tickets_small",             9.99m,  "usd"),
        ("tickets_medium",            19.99m, "usd"),
        ("tickets_large",             49.99m, "usd"),
        ("tickets_massive",           99.99m, "usd"),
        ("aether_bundle",             19.99m, "usd"),
        ("third_team",                9.99m,  "usd"),
        ("accursed_bundle",           19.99m, "usd"),
    ];

    /// <summary>
    /// Needs nothing from the host, as the table is static. Each call makes a new resolver with
    /// price objects of its own.
    /// </summary>
    public static LocalPriceResolver CreateLocalPriceResolver()
    {
        var resolver = new LocalPriceResolver();
        // Prices in gems and tickets become a FiatPrice too; the formatter tells them apart by
        // currency. The resolver hands out these very objects, so setting Amount on one without
        // Clone would change the price for everyone who asks later.
        foreach (var (id, amount, currency) in prices) resolver.AddPrice(id, new FiatPrice(amount, currency, new LocalPriceFormatter()));
        return resolver;
    }
}
