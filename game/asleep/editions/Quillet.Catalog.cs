/*
 * Translates between the game's product ids and the portal's names for them. The fixed catalog is
 * the source; OnInit copies it into idMapper, and both lookups search only idMapper. They
 * therefore work only after the page has answered the init call, and PurchaseItems depends on
 * that.
 */
namespace Vostle;

public partial class Quillet
{
    /// <summary>
    /// A product needs a row here to be sold through PurchaseItems. Names are compared whole, so
    /// the ending ":1" belongs to the identifier.
    /// </summary>
    private static readonly QuilletCatalogItemData[] catalog =
    [
        new(VostleProductID.gems_tiny,             "qtx-100_gems:1"),
        new(VostleProductID.gems_small,            "qtx-225_gems:1"),
        new(VostleProductID.gems_medium,           "qtx-500_gems:1"),
        new(VostleProductID.gems_large,            "qtx-1400_gems:1"),
        new(VostleProductID.gems_massive,          "qtx-3500_gems:1"),
        new(VostleProductID.auto_tapper_0,         "qtx-auto_tap:1"),
        new(VostleProductID.gold_booster,          "qtx-gold_boost:1"),
        new(VostleProductID.drop_booster,          "qtx-drop_boost:1"),
        new(VostleProductID.boosts_bundle,         "qtx-boost_bundle:1"),
        new(VostleProductID.new_buyer_promo,       "qtx-legends_pack:1"),
        new(VostleProductID.creature_set_low,      "qtx-good_monster_set:1"),
        new(VostleProductID.creature_set_medium,   "qtx-better_monster_set:1"),
        new(VostleProductID.creature_set_high,     "qtx-best_monster_set:1"),
        new(VostleProductID.tower_bundle,          "qtx-tower_bundle:1"),
        new(VostleProductID.new_buyer_promo_small, "qtx-epic_pack:1"),
        new(VostleProductID.aether_bundle,         "qtx-aether_bundle:1"),
        new(VostleProductID.tickets_tiny,          "qtx-50_tickets:1"),
        new(VostleProductID.tickets_small,         "qtx-115_tickets:1"),
        new(VostleProductID.tickets_medium,        "qtx-250_tickets:1"),
        new(VostleProductID.tickets_large,         "qtx-700_tickets:1"),
        new(VostleProductID.tickets_massive,       "qtx-1750_tickets:1"),
        new(VostleProductID.third_team,            "qtx-third_team:1"),
        new(VostleProductID.accursed_bundle,       "qtx-accursed_bundle:1"),
    ];

    /// <summary>Empty until the page is ready.</summary>
    public readonly List<QuilletCatalogItemData> idMapper = [];

    /// <summary>
    /// Takes the first row that matches, so gems_tiny gives "qtx-100_gems:1". With no match, or
    /// before idMapper is filled, First throws InvalidOperationException.
    /// </summary>
    public string GameToQuilletId(string gameId) => idMapper.First(row => row.id == gameId).identifier;

    /// <summary>
    /// The same search the other way: "qtx-100_gems:1" gives gems_tiny. An unknown name throws
    /// here, too.
    /// </summary>
    public string QuilletToGameId(string id) => idMapper.First(row => row.identifier == id).id;
}

/// <param name="id">The game's product.</param>
/// <param name="identifier">The portal's name for it.</param>
public sealed record QuilletCatalogItemData(string id, string identifier);

/// <summary>
/// The sku is what the page is asked to use and what its answer is matched by in the cached
/// inventory; an item with num_remaining at zero or below is not sent to the page.
/// </summary>
public sealed record QuilletInventoryItemData(string sku, int num_remaining);
