/*
 * Turns changes to currency, items, characters, buildings and maps into named events with key and
 * value fields. Most methods end in DuplicateEvent, which checks consent and then hands one and
 * the same set of fields to both receivers. Some methods first ask IsSampled, which lets only a
 * random share through, while others thin themselves out by a rule on the level or index. The
 * methods send and change nothing in the profile, so callers must have applied the change already
 * where a level is read.
 */
namespace Vostle;

/// <summary>The events of the profile's own operations, sent after the change.</summary>
public abstract partial class VostleAnalytics
{
    /// <summary>Of a huge amount only the low half arrives, which says nothing about its sign.</summary>
    public static void CurrencyEvent(SourcesAndSinks source_or_sink, CurrencyID currency_id, int amount, bool is_gain)
    {
        // This stands before IsSampled, so a gain from IAP doesn't take a random draw either;
        // swapping the two would shift the sequence of a seeded run.
        if (is_gain && source_or_sink == SourcesAndSinks.IAP) return;
        if (!IsSampled()) return;
        string name = (is_gain ? "earn_" : "spend_") + currency_id.ToString().ToLowerInvariant();
        // Math.Abs would throw on int.MinValue, hence the long: -2147483648 becomes 2147483648,
        // which Math.Min brings down to 2147483647 so that the cast fits. An amount of -250
        // arrives as 250, and only the name tells the direction.
        DuplicateEvent(name, ("why", source_or_sink), ("amount", (int)Math.Min(Math.Abs((long)amount), int.MaxValue)));
    }

    public static void AddItemToInventory(ItemType item, ItemSourcesAndSinks reason)
    {
        if (IsSampled()) DuplicateEvent("get_item", ("id", item), ("why", reason));
    }

    public static void UseItem(ItemInstance item)
    {
        if (IsSampled()) DuplicateEvent("use_item", ("id", item.item_type));
    }

    public static void AddCharacterToInventory(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (IsSampled())
            DuplicateEvent("get_character", ("personality", character.def.personality), ("rarity", character.def.rarity), ("why", reason));
    }

    public static void ConsumeCharacter(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (IsSampled())
            DuplicateEvent("consume_character", ("personality", character.def.personality), ("rarity", character.def.rarity),
                ("why", reason), ("level", character.level));
    }

    public static void SellCharacter(CharacterInstance character)
    {
        if (IsSampled())
            DuplicateEvent("sell_character", ("personality", character.def.personality), ("rarity", character.def.rarity),
                ("level", character.level), ("proceeds", character.GetSellPrice()));
    }

    /// <summary>The first level-up and every fifth.</summary>
    public static void LevelUpCharacter(CharacterInstance character)
    {
        // The character already has its new level, so this is the one it has left, and the price
        // is looked up for that one too. Reaching level 2 reports 1, reaching 6 reports 5, and
        // reaching 7 reports nothing.
        long level = character.level - 1;
        if (level != 1 && level % 5 != 0) return;
        var price = CharacterDataHelpers.GetCharacterLevelPrice(level, character.def.rarity);
        (string, object) personality = ("personality", character.def.personality), rarity = ("rarity", character.def.rarity);
        // Without consumed characters the field is left out altogether, not sent with a zero.
        if (price.quantity >= 1)
            DuplicateEvent("level_up_character", personality, rarity, ("level", level), ("price_gold", price.gold),
                ("price_consumees", $"{price.quantity},{price.rarity},{price.min_level}"));
        else
            DuplicateEvent("level_up_character", personality, rarity, ("level", level), ("price_gold", price.gold));
    }

    public static void FuseCharacter(CharacterInstance character) =>
        DuplicateEvent("fuse_character", ("personality", character.def.personality), ("rarity", character.def.rarity),
            ("fusion_level", character.fusion_level), ("fusion_quality", character.fusion_quality));

    public static void MasterFormation(long formation_id, FormationRarity rarity, double mastery_time) =>
        Report("master_formation", ("id", $"{formation_id}"), ("rarity", rarity), ("mastery_time", mastery_time));

    public static void LevelUpTrait(TraitInstance trait)
    {
        // New levels 2, 3, 5 and 7 are reported as 1, 2, 4 and 6; a new level of 4 or 6 sends
        // nothing.
        if (trait.level == 2 || trait.level % 2 == 1)
            DuplicateEvent("level_up_trait", ("id", trait.trait_id), ("rarity", TraitDefStore.Get(trait.trait_id).rarity), ("level", trait.level - 1));
    }

    public static void LevelUpBuilding(BuildingInstance building)
    {
        // New levels 1, 3 and 5 are reported as 0, 2 and 4; even ones send nothing.
        if (building.level % 2 == 1) DuplicateEvent("level_building", ("id", building.id), ("level", building.level - 1));
    }

    public static void ReachMap(WorldChunkIndex chunk_idx)
    {
        // Passes 0, 1, 5, 10 and so on, as 0 % 5 is 0 too.
        if (chunk_idx.distance_idx == 1 || chunk_idx.distance_idx % 5 == 0)
            DuplicateEvent("reach_map", ("world", chunk_idx.world_id), ("depth_idx", chunk_idx.depth_idx), ("idx", chunk_idx.distance_idx));
    }

    public static void StartTowerLevel(int idx) => DuplicateEvent("start_tower_level", ("level", $"{idx}"));

    public static void StartAetherLevel(int idx) => DuplicateEvent("start_aether_level", ("level", $"{idx}"));

    public static void BuyInventoryExpander(int level, int cost) =>
        DuplicateEvent("buy_inventory_expander", ("level", level), ("cost", cost));

    public static void RedeemCode(string code) => DuplicateEvent("redeem_code", ("code", code));

    public new static void WatchAd(string type)
    {
        // The class name is needed: a plain WatchAd(type) would call this very method without end.
        QVAnalytics.WatchAd(type);
        Tell("watch_ad", new() { ["type"] = type });
    }
}
