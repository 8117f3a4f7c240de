using Vostle;

namespace Tests;

public class CharacterDefStoreTests
{
    private static readonly CharacterDef[] all = [.. CharacterDefStore.GetAll().Values];

    [Fact]
    public void Every_map_holds_the_same_kinds_in_the_order_of_their_numbers()
    {
        Assert.Equal(Enumerable.Range(0, 196), all.Select(def => (int)def.id));
        Assert.All(all, def => Assert.Same(def, CharacterDefStore.Get(def.id)));
        Assert.All(all, def => Assert.Same(def, CharacterDefStore.Get(def.personality)));
        Assert.Equal(
            [(CharacterRarity.COMMON, 52), (CharacterRarity.RARE, 43), (CharacterRarity.EPIC, 33), (CharacterRarity.LEGENDARY, 29), (CharacterRarity.MASTER, 30), (CharacterRarity.NONE, 9)],
            CharacterDefStore.GetRarityMap().Select(entry => (entry.Key, entry.Value.Count)));
        foreach (var (rarity, kinds) in CharacterDefStore.GetRarityMap())
            Assert.Equal(all.Where(def => def.rarity == rarity), kinds.Values);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(196)]
    [InlineData(1L << 32)]
    public void An_unknown_kind_is_an_error(long id) => Assert.Throws<KeyNotFoundException>(() => CharacterDefStore.Get(id));

    [Fact]
    public void Kinds_are_balanced()
    {
        Assert.All(all, def =>
        {
            bool is_dummy = def.@class == CharacterClass.NONE;
            Assert.Equal(is_dummy ? 0 : 15, def.@int + def.str + def.vit);
            Assert.Equal(is_dummy, def.ability == TraitID.NONE);
            Assert.Contains(def.atk_spd, is_dummy ? [0] : new[] { 1, 1.5m, 2 });
        });
        Assert.Equal(
            [(CharacterTribe.NONE, 16), (CharacterTribe.HUMAN, 42), (CharacterTribe.BEAST, 48), (CharacterTribe.DEMON, 45), (CharacterTribe.UNDEAD, 36), (CharacterTribe.ACCURSED, 9)],
            all.CountBy(def => def.tribe).OrderBy(entry => entry.Key).Select(entry => (entry.Key, entry.Value)));
        Assert.Equal(
            [(CharacterAlliance.NONE, 153), (CharacterAlliance.DARK_CARNIVAL, 11), (CharacterAlliance.PIRATES_COVE, 11), (CharacterAlliance.BIZARRO_WORLD, 10), (CharacterAlliance.DREAMWORLD_II, 11)],
            all.CountBy(def => def.alliance).OrderBy(entry => entry.Key).Select(entry => (entry.Key, entry.Value)));
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR)]
    [InlineData(CharacterPersonality.LESSER_DUMMY_RARE)]
    [InlineData(CharacterPersonality.PIRATE_SHIP)]
    [InlineData(CharacterPersonality.WYRM)]
    [InlineData(CharacterPersonality.WIZARD, ItemDroprate.LOW, ItemType.SMALL_HP_POTION, ItemType.SMALL_ATK_SPEED_POTION, ItemType.SMALL_ATK_POTION, ItemType.SMALL_DEF_POTION, ItemType.SMALL_AVOID_POTION)]
    [InlineData(CharacterPersonality.KRAKEN, ItemDroprate.LOW_MEDIUM, ItemType.MEDIUM_HP_POTION, ItemType.MEDIUM_ATK_POTION, ItemType.MEDIUM_ATK_SPEED_POTION, ItemType.MEDIUM_DEF_POTION, ItemType.MEDIUM_AVOID_POTION)]
    [InlineData(CharacterPersonality.CYCLOPS, ItemDroprate.HIGH, ItemType.LARGE_HP_POTION, ItemType.LARGE_ATK_POTION, ItemType.LARGE_ATK_SPEED_POTION, ItemType.LARGE_DEF_POTION, ItemType.LARGE_AVOID_POTION)]
    [InlineData(CharacterPersonality.CUPID, ItemDroprate.ALWAYS, ItemType.REVIVE, ItemType.LARGE_DEF_POTION, ItemType.GREATER_BANISH_SCROLL, ItemType.GREATER_STUN_SCROLL)]
    public void Loot_follows_from_the_kind(CharacterPersonality kind, ItemDroprate droprate = ItemDroprate.LOW, params ItemType[] items) =>
        Assert.Equal(items.Select(item => new LootTableEntry(item, droprate)), CharacterDefStore.Get(kind).loot_table);

    [Fact]
    public void All_loot_rows_together() => Assert.Equal((88, 434), (all.Count(def => def.loot_table.Count > 0), all.Sum(def => def.loot_table.Count)));

    [Fact]
    public void A_new_game_forgets_what_events_changed()
    {
        var turkey = CharacterDefStore.Get(CharacterPersonality.TURKEY);
        (turkey.first_dimension, turkey.gold_drop) = (0, GoldDrop.SPECIAL);
        var dummy = CharacterDefStore.Get(CharacterPersonality.LESSER_DUMMY_RARE);
        (dummy.@int, dummy.str, dummy.vit, dummy.atk_spd) = (5, 5, 5, 1);

        CharacterDefStore.Reset();

        Assert.Equal((-1, GoldDrop.AUTO), (turkey.first_dimension, turkey.gold_drop));
        Assert.Equal((0, 0, 0, 0m), (dummy.@int, dummy.str, dummy.vit, dummy.atk_spd));
    }
}
