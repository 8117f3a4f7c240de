/*
 * Checks the table of character kinds as a whole: its numbering, lookups, balance, loot and reset.
 * The counts are fixed numbers over all 196 kinds, so a kind that is added or changes its group
 * needs new numbers here. The definitions are shared, changeable objects, which is why the last
 * test alters some and has Reset restore them.
 */
using Vostle;
using static Vostle.ItemType;

namespace Tests;

public class CharacterDefStoreTests
{
    private static readonly CharacterDef[] all = [.. CharacterDefStore.GetAll().Values];

    [Fact]
    public void Every_map_holds_the_same_kinds_in_the_order_of_their_numbers()
    {
        // The numbers run from 0 to 195 without a gap, and the store must hand them out in that
        // order.
        Assert.Equal(Enumerable.Range(0, 196), all.Select(def => (int)def.id));
        Assert.All(all, def => Assert.Same(def, CharacterDefStore.Get(def.id)));
        Assert.All(all, def => Assert.Same(def, CharacterDefStore.Get(def.personality)));
        Assert.Equal(
            [("COMMON", 52), ("RARE", 43), ("EPIC", 33), ("LEGENDARY", 29), ("MASTER", 30), ("NONE", 9)],
            CharacterDefStore.GetRarityMap().Select(entry => (entry.Key.ToString(), entry.Value.Count)));
        // Compares the kinds within each rarity too, so they must follow the same order as the
        // whole table.
        foreach (var (rarity, kinds) in CharacterDefStore.GetRarityMap())
            Assert.Equal(all.Where(def => def.rarity == rarity), kinds.Values);
    }

    /// <summary>
    /// The last number would become 0 if it were cut to 32 bits, and so would pass for a valid
    /// kind.
    /// </summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(9999)]
    [InlineData(1L << 32)]
    public void An_unknown_kind_is_an_error(long id) => Assert.Throws<KeyNotFoundException>(() => CharacterDefStore.Get(id));

    [Fact]
    public void Kinds_are_balanced()
    {
        Assert.All(all, def =>
        {
            // Kinds without a class are dummies: no points, no ability and no attack speed, where
            // others share out exactly 15 points.
            bool is_dummy = def.@class == CharacterClass.NONE;
            Assert.Equal(is_dummy ? 0 : 15, def.@int + def.str + def.vit);
            Assert.Equal(is_dummy, def.ability == TraitID.NONE);
            Assert.Contains(def.atk_spd, is_dummy ? [0] : new[] { 1, 1.5m, 2 });
        });
        // CountBy yields groups as it first meets them, so they are sorted by the enumeration's
        // value to make the order firm.
        Assert.Equal(
            [("NONE", 16), ("HUMAN", 42), ("BEAST", 48), ("DEMON", 45), ("UNDEAD", 36), ("ACCURSED", 9)],
            all.CountBy(def => def.tribe).OrderBy(entry => entry.Key).Select(entry => (entry.Key.ToString(), entry.Value)));
        Assert.Equal(
            [("NONE", 153), ("DARK_CARNIVAL", 11), ("PIRATES_COVE", 11), ("BIZARRO_WORLD", 10), ("DREAMWORLD_II", 11)],
            all.CountBy(def => def.alliance).OrderBy(entry => entry.Key).Select(entry => (entry.Key.ToString(), entry.Value)));
    }

    /// <summary>
    /// The first four rows name no items and so expect an empty table. Order counts: the wizard's
    /// speed potion comes before the attack potion, the kraken's after it.
    /// </summary>
    [Theory]
    [InlineData(CharacterPersonality.WARRIOR)]
    [InlineData(CharacterPersonality.LESSER_DUMMY_RARE)]
    [InlineData(CharacterPersonality.PIRATE_SHIP)]
    [InlineData(CharacterPersonality.WYRM)]
    [InlineData(CharacterPersonality.WIZARD, ItemDroprate.LOW, SMALL_HP_POTION, SMALL_ATK_SPEED_POTION, SMALL_ATK_POTION, SMALL_DEF_POTION, SMALL_AVOID_POTION)]
    [InlineData(CharacterPersonality.KRAKEN, ItemDroprate.LOW_MEDIUM, MEDIUM_HP_POTION, MEDIUM_ATK_POTION, MEDIUM_ATK_SPEED_POTION, MEDIUM_DEF_POTION, MEDIUM_AVOID_POTION)]
    [InlineData(CharacterPersonality.CYCLOPS, ItemDroprate.HIGH, LARGE_HP_POTION, LARGE_ATK_POTION, LARGE_ATK_SPEED_POTION, LARGE_DEF_POTION, LARGE_AVOID_POTION)]
    [InlineData(CharacterPersonality.CUPID, ItemDroprate.ALWAYS, REVIVE, LARGE_DEF_POTION, GREATER_BANISH_SCROLL, GREATER_STUN_SCROLL)]
    public void Loot_follows_from_the_kind(CharacterPersonality kind, ItemDroprate droprate = ItemDroprate.LOW, params ItemType[] items) =>
        Assert.Equal(items.Select(item => new LootTableEntry(item, droprate)), CharacterDefStore.Get(kind).loot_table);

    /// <summary>
    /// Of the 196 kinds, 88 have loot, with 434 rows between them.
    /// </summary>
    [Fact]
    public void All_loot_rows_together() => Assert.Equal((88, 434), (all.Count(def => def.loot_table.Count > 0), all.Sum(def => def.loot_table.Count)));

    [Fact]
    public void A_new_game_forgets_what_events_changed()
    {
        var turkey = CharacterDefStore.Get(CharacterPersonality.TURKEY);
        (turkey.first_dimension, turkey.gold_drop) = (0, GoldDrop.SPECIAL);
        var dummy = CharacterDefStore.Get(CharacterPersonality.LESSER_DUMMY_RARE);
        (dummy.@int, dummy.str, dummy.vit, dummy.atk_spd) = (5, 5, 5, 1);

        // Both references were taken before this call, so Reset has to restore the same objects;
        // putting new ones into the store would fail below.
        CharacterDefStore.Reset();

        Assert.Equal((-1, GoldDrop.AUTO), (turkey.first_dimension, turkey.gold_drop));
        Assert.Equal((0, 0, 0, 0m), (dummy.@int, dummy.str, dummy.vit, dummy.atk_spd));
    }
}
