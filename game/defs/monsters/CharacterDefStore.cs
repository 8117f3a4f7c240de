namespace Vostle;

using Kinds = IReadOnlyDictionary<CharacterPersonality, CharacterDef>;

/// <summary>Every kind of monster. All maps keep the kinds' order: seeded draws pick by position.</summary>
public static class CharacterDefStore
{
    static Kinds defs;
    static IReadOnlyDictionary<long, CharacterDef> defs_by_id;
    static IReadOnlyDictionary<CharacterRarity, Kinds> rarity_map;

    static CharacterDefStore() => Reset();

    public static CharacterDef Get(long id) => defs_by_id[id];
    public static CharacterDef Get(CharacterPersonality personality) => defs[personality];
    public static Kinds GetAll() => defs;
    public static Kinds GetOfRarity(CharacterRarity rarity) => rarity_map[rarity];
    public static IReadOnlyDictionary<CharacterRarity, Kinds> GetRarityMap() => rarity_map;

    /// <summary>Undoes what monster events have changed.</summary>
    internal static void Reset()
    {
        var rows = CharacterDefRows.Create();
        defs = ByKind(rows);
        defs_by_id = rows.ToDictionary(def => def.id);
        rarity_map = new OrderedDictionary<CharacterRarity, Kinds>(
            rows.GroupBy(def => def.rarity).Select(group => KeyValuePair.Create(group.Key, ByKind(group))));
    }

    static Kinds ByKind(IEnumerable<CharacterDef> rows) =>
        new OrderedDictionary<CharacterPersonality, CharacterDef>(rows.Select(def => KeyValuePair.Create(def.personality, def)));
}
