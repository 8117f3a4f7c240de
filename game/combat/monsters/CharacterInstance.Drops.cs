using Engine;

namespace Vostle;

public sealed partial class CharacterInstance
{
    /// <summary>What a kill brings in gold.</summary>
    /// <param name="chunk_distance_idx">The number of the map, counted on from one dimension to the next.</param>
    public int GetGoldDrop(long chunk_distance_idx)
    {
        int idx = (int)chunk_distance_idx;
        var gold_drop = cached_sp11n is { gold_drop: not GoldDrop.NONE } sp11n ? sp11n.gold_drop : def.gold_drop;
        return gold_drop switch
        {
            GoldDrop.SPECIAL => (int)GoldDropHelpers.AutoGoldDropToLong(idx + 100, CharacterRarity.LEGENDARY, def.is_boss),
            GoldDrop.AUTO => (int)GoldDropHelpers.AutoGoldDropToLong(idx, def.rarity, def.is_boss),
            _ => (int)gold_drop,
        };
    }

    /// <summary>At most one item of each grade.</summary>
    public List<ItemType> GetItemDrop()
    {
        var drops = new List<ItemType>();
        foreach (var grade in (cached_sp11n?.loot_table ?? def.loot_table).GroupBy(row => row.droprate))
            if (EngineRandom.Value <= ItemDroprateHelpers.ToProbability(grade.Key))
                drops.Add(Util.Choose([.. grade]).item_type);
        return drops;
    }

    public bool CanDropSelf() =>
        !def.is_boss
        && (def.tribe != CharacterTribe.NONE || IsDummy())
        && cached_sp11n?.can_drop_self != false
        && def.first_dimension >= 0;
}
