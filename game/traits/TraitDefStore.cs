/*
 * Holds the trait definitions from TraitRow.all, once by id and once grouped by rarity, both built
 * when the class is first used.
 */
namespace Vostle;

using Traits = IReadOnlyDictionary<TraitID, TraitDef>;

/// <summary>Every trait. All maps keep the order of the ids: seeded draws pick by position.</summary>
public static class TraitDefStore
{
    private static readonly Traits defs = ById(TraitRow.all.Select(static row => row.def));

    /// <summary>
    /// Must stay below defs, because static fields are set in the order they are written. A rarity
    /// without traits still gets an empty map.
    /// </summary>
    private static readonly IReadOnlyDictionary<TraitRarity, Traits> rarity_map =
        new OrderedDictionary<TraitRarity, Traits>(Enum.GetValues<TraitRarity>().Select(
            rarity => KeyValuePair.Create(rarity, ById(defs.Values.Where(def => def.rarity == rarity)))));

    public static TraitDef Get(TraitID trait_id) => defs[trait_id];
    public static Traits GetAll() => defs;
    public static Traits GetOfRarity(TraitRarity rarity) => rarity_map[rarity];
    public static IReadOnlyDictionary<TraitRarity, Traits> GetRarityMap() => rarity_map;

    /// <summary>
    /// Two rows with the same id make this throw.
    /// </summary>
    private static Traits ById(IEnumerable<TraitDef> rows) =>
        new OrderedDictionary<TraitID, TraitDef>(rows.Select(def => KeyValuePair.Create(def.trait_id, def)));
}
