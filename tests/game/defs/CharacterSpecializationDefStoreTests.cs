/*
 * Checks the table of character specializations: its numbering, its spread over fusion levels and
 * qualities, and which entries carry loot settings of their own. The totals are fixed, so a new
 * entry or trait changes them.
 */
using Vostle;

namespace Tests;

public class CharacterSpecializationDefStoreTests
{
    private static readonly CharacterSpecializationDef[] all = [.. CharacterSpecializationDefStore.GetAll().Values];

    [Fact]
    public void The_table_is_whole()
    {
        Assert.Equal(Enumerable.Range(0, 143), all.Select(def => (int)def.id));
        Assert.Equal(500, all.Sum(def => def.traits.Count));
        // The three groups add up to the 143 entries, and they are expected in the order in which
        // the table first shows them.
        Assert.Equal([((0, 1), 47), ((2, 4), 48), ((4, 8), 48)],
            all.CountBy(def => (def.fusion_level, def.fusion_quality)).Select(entry => (entry.Key, entry.Value)));
        Assert.All(all, def => Assert.StartsWith(def.personality + "_", def.id.ToString()));
        Assert.Throws<KeyNotFoundException>(() => CharacterSpecializationDefStore.Get(CharacterSpecialization.NONE));
    }

    [Fact]
    public void Only_the_bosses_of_the_regular_world_leave_gold_and_items()
    {
        // A null table is not the same as an empty one: four bosses have null and GoldDrop.NONE,
        // the others an empty list and GoldDrop._0.
        var giving = all.Where(def => def.loot_table == null);
        Assert.Equal(
            [CharacterSpecialization.CYCLOPS_21, CharacterSpecialization.RAMESSES_22, CharacterSpecialization.DARK_ONE_23, CharacterSpecialization.SKELESNAKE_24],
            giving.Select(def => def.id));
        Assert.All(giving, def => Assert.Equal(GoldDrop.NONE, def.gold_drop));
        Assert.All(all.Except(giving), def => Assert.Equal((0, GoldDrop._0), (def.loot_table!.Count, def.gold_drop)));
    }
}
