/*
 * Names the product categories as constant strings, which lets them serve as case labels in a
 * switch. ShopOverlayLauncher.Open does so with two of them, taking a category as the page to
 * open.
 */
namespace Vostle;

public static class VostleProductCategory
{
    public const string gems                = "gems";
    /// <summary>
    /// As a page to load, this opens the same page as "magic".
    /// </summary>
    public const string warps               = "warps";
    public const string wormholes           = "wormholes";
    public const string potions             = "potions";
    public const string boosts              = "boosts";
    public const string auto_tapper_levels  = "auto_tapper_levels";
    public const string gold_booster_levels = "gold_booster_levels";
    public const string drop_booster_levels = "drop_booster_levels";
    public const string creature_sets       = "creature_sets";
    public const string creature_singles    = "creature_singles";
    /// <summary>
    /// As a page to load, this opens the same page as "characters".
    /// </summary>
    public const string creature_boxes      = "creature_boxes";
    public const string creature_box_resets = "creature_box_resets";
    public const string bundles             = "bundles";
    public const string deals               = "deals";
    public const string tickets             = "tickets";
    public const string packs               = "packs";
    public const string etc                 = "etc";
}
