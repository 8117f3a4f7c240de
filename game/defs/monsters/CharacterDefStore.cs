using Engine;

namespace Vostle;

using Kinds = IReadOnlyDictionary<CharacterPersonality, CharacterDef>;

/// <summary>Every kind of monster. All maps keep the kinds' order: seeded draws pick by position.</summary>
public static class CharacterDefStore
{
    private static readonly Kinds defs = ByKind(CharacterDefRows.Create());
    private static readonly IReadOnlyDictionary<long, CharacterDef> defs_by_id = defs.Values.ToDictionary(def => def.id);
    private static readonly IReadOnlyDictionary<CharacterRarity, Kinds> rarity_map = new OrderedDictionary<CharacterRarity, Kinds>(
        defs.Values.GroupBy(def => def.rarity).Select(group => KeyValuePair.Create(group.Key, ByKind(group))));

    static CharacterDefStore() => Host.OnReset(Reset);

    public static bool Has(long id) => defs_by_id.ContainsKey(id);
    public static CharacterDef Get(long id) => defs_by_id[id];
    public static CharacterDef Get(CharacterPersonality personality) => defs[personality];
    public static Kinds GetAll() => defs;
    public static Kinds GetOfRarity(CharacterRarity rarity) => rarity_map[rarity];
    public static IReadOnlyDictionary<CharacterRarity, Kinds> GetRarityMap() => rarity_map;

    /// <summary>Undoes what monster events have changed, in place: others hold on to the records.</summary>
    internal static void Reset()
    {
        foreach (var row in CharacterDefRows.Create())
            Get(row.id).Restore(row);
    }

    private static Kinds ByKind(IEnumerable<CharacterDef> rows) =>
        new OrderedDictionary<CharacterPersonality, CharacterDef>(rows.Select(def => KeyValuePair.Create(def.personality, def)));
}
