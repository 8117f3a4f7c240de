using static Vostle.CharacterPersonality;
using static Vostle.CharacterRarity;
using Category = Vostle.VostleProductCategory;

namespace Vostle;

/// <summary>What the shop sells every day, in the order of its pages. The monsters of the day and the boxes of the week come with the rotation.</summary>
public sealed partial class QVIAPCatalogHost
{
    private void AddProducts()
    {
        var make = product_factory;
        const CharacterRarity none = CharacterRarity.NONE;
        // Their monsters come with the first purchase only.
        var medium_bonus = HasPurchased("gems_medium") ? none : LEGENDARY;
        var massive_bonus = HasPurchased("gems_massive") ? none : MASTER;
        Add(make.CreateGemProduct("gems_tiny", Category.gems, 100, none));
        Add(make.CreateGemProduct("gems_small", Category.gems, 225, none));
        Add(make.CreateGemProduct("gems_medium", Category.gems, 500, medium_bonus));
        Add(make.CreateGemProduct("gems_large", Category.gems, 1400, none));
        Add(make.CreateGemProduct("gems_massive", Category.gems, 3500, massive_bonus));

        Add(make.CreateTicketProduct("tickets_tiny", Category.tickets, 50));
        Add(make.CreateTicketProduct("tickets_small", Category.tickets, 115));
        Add(make.CreateTicketProduct("tickets_medium", Category.tickets, 250));
        Add(make.CreateTicketProduct("tickets_large", Category.tickets, 700));
        Add(make.CreateTicketProduct("tickets_massive", Category.tickets, 1750));

        Add(make.CreateMonsterPackProduct("monster_pack_low", Category.packs, [COMMON, COMMON, RARE, EPIC]));
        Add(make.CreateMonsterPackProduct("monster_pack_medium", Category.packs, [COMMON, RARE, EPIC, LEGENDARY]));
        Add(make.CreateMonsterPackProduct("monster_pack_high", Category.packs, [EPIC, EPIC, LEGENDARY, MASTER]));

        Add(make.CreateWarpProduct("warp_small", Category.warps, 6));
        Add(make.CreateWarpProduct("warp_medium", Category.warps, 24));
        Add(make.CreateWarpProduct("warp_large", Category.warps, 72));

        Add(make.CreateWormholeProduct("wormhole_small", Category.wormholes, num_dimensions: 0, outpost_idx: 0));
        Add(make.CreateWormholeProduct("wormhole_medium", Category.wormholes, num_dimensions: 0, outpost_idx: 4));
        Add(make.CreateWormholeProduct("wormhole_large", Category.wormholes, num_dimensions: 1, outpost_idx: 0));

        Add(make.CreatePotionProduct("potions_health_large", Category.potions, ItemType.LARGE_HP_POTION));
        Add(make.CreatePotionProduct("potions_defense_large", Category.potions, ItemType.LARGE_DEF_POTION));
        Add(make.CreatePotionProduct("poptions_speed_large", Category.potions, ItemType.LARGE_ATK_SPEED_POTION));
        Add(make.CreatePotionProduct("potions_attack_large", Category.potions, ItemType.LARGE_ATK_POTION));
        Add(make.CreatePotionProduct("potions_holy_water_large", Category.potions, ItemType.LARGE_HOLY_WATER));
        Add(make.CreatePotionProduct("potions_avoid_large", Category.potions, ItemType.LARGE_AVOID_POTION));
        Add(make.CreatePotionProduct("potions_revive", Category.potions, ItemType.REVIVE));

        Add(make.CreatePartyUnlockProduct("third_team", Category.etc, party_idx: 2));

        for (int level = 1; level <= 5; level++) AddOnce(make.CreateAutoTapperProduct($"auto_tapper_{level - 1}", Category.auto_tapper_levels, GemsOf(level), level));
        for (int level = 1; level <= 5; level++) AddOnce(make.CreateGoldBoosterProduct("gold_booster" + SuffixOf(level), Category.gold_booster_levels, GemsOf(level), level));
        for (int level = 1; level <= 5; level++) AddOnce(make.CreateDropBoosterProduct("drop_booster" + SuffixOf(level), Category.drop_booster_levels, GemsOf(level), level));

        AddOnce(make.CreateBundleProduct("boosts_bundle", Category.bundles, [GetProductByID("auto_tapper_0")!, GetProductByID("gold_booster")!, GetProductByID("drop_booster")!]));
        AddOnce(make.CreateNBPProduct("starter_pack", Category.deals, [RED_WYVERN, GREEN_WYVERN, NYMPH], gems: 300, level: 30));
        AddOnce(make.CreateNBPProduct("starter_pack_small", Category.deals, [ELDER, SPHINX, MANTICORE], gems: 150, level: 30));
        AddOnce(make.CreateTowerBundleProduct("tower_bundle", Category.deals, [GREATER_DUMMY_MASTER, GREATER_DUMMY_MASTER, GREATER_DUMMY_MASTER], gems: 300));
        AddOnce(make.CreateAetherBundleProduct("aether_bundle", Category.deals, tickets: 250, monster_level: 30));
        AddOnce(make.CreateAccursedBundleProduct("accursed_bundle", Category.deals, monster_level: 30));
    }

    /// <summary>The first level of a booster, which costs money, brings gems.</summary>
    private static int GemsOf(int level) => level == 1 ? 150 : 0;

    private static string SuffixOf(int level) => level == 1 ? "" : $"_{level - 1}";

    private void Add(IProduct product) => catalog_model.AddProduct(product);

    /// <summary>Something that one can only have once.</summary>
    private void AddOnce(IProduct product)
    {
        Add(product);
        if (inventory_resolver.GetQuantity(product.Id) < 0) SetQuantity(product.Id, 1);
    }
}
