/*
 * Tests how the list of monsters is narrowed, cycled and ordered. A monster has to pass every
 * filter it is given, and the exclusion list is a separate argument that counts only once
 * something is really asked. Sorts are comparison functions, checked by the order they give to a
 * few monsters with chosen values. The profile fixture supplies the inventory, the parties and the
 * purchases that both filters and sorts look at.
 */
using Vostle;

namespace Tests;

using static InventoryFilterID;

public sealed class MonsterListTests : ProfileFixture
{
    /// <summary>
    /// param_0 means whatever the filter needs: a level, a trait, a fusion level or a personality
    /// cast to int.
    /// </summary>
    private static InventoryFilterParams Filter(InventoryFilterID id, int param_0 = 0, bool hidden = false) => new(id, param_0, 0, hidden);

    /// <summary>
    /// The exclusion list is empty here, so the filters alone decide.
    /// </summary>
    private static bool Passes(CharacterInstance monster, params InventoryFilterParams[] filters) => InventoryFilters.Test(monster, filters, []);

    [Fact]
    public void Filters_ask_what_they_are_called()
    {
        var toad = Give(CharacterPersonality.TOAD, 12, TraitID.BURN);
        var dummy = Give(CharacterDefStore.GetAll().Values.First(def => CharacterDataHelpers.IsDummy(def.personality)).personality);
        toad.hp = 0;
        toad.fusion_level = 2;
        Data.fusion_target_id = toad.id;

        // Limits are inclusive: a level 12 monster passes MIN_LEVEL 12 and fails 13 below, and
        // fusion level 2 passes MAX_FUSION 2 and fails 1.
        Assert.True(Passes(toad, Filter(DEAD), Filter(MIN_LEVEL, 12), Filter(HAS_TRAIT, (int)TraitID.BURN), Filter(MAX_FUSION, 2), Filter(LOOKALIKE, (int)CharacterPersonality.TOAD), Filter(EQUIPPABLE)));
        // Each filter is tried alone, since in a joint call one failure would hide the others that
        // wrongly pass.
        foreach (var filter in (InventoryFilterParams[])[Filter(MIN_LEVEL, 13), Filter(HAS_TRAIT, (int)TraitID.CURE), Filter(MAX_FUSION, 1), Filter(LOOKALIKE, (int)CharacterPersonality.MAGE), Filter(NOT_FUSING), Filter(LOCKED)])
            Assert.False(Passes(toad, filter), filter.filter_id.ToString());

        dummy.hp = 0;
        // A dummy passes any level or lookalike filter, but at zero health it does not count as
        // dead, nor can it be equipped.
        Assert.True(Passes(dummy, Filter(MIN_LEVEL, 99), Filter(LOOKALIKE, (int)CharacterPersonality.TOAD)));
        Assert.False(Passes(dummy, Filter(DEAD)) || Passes(dummy, Filter(EQUIPPABLE)));
    }

    /// <summary>The third team can be bought before the second is built.</summary>
    [Fact]
    public void Members_of_every_open_team_are_taken()
    {
        var member = Give(CharacterPersonality.TOAD);
        // The monster sits in the third party from here on. Only the purchase record below turns
        // it from unequipped to equipped.
        Data.parties[2].AddMember(member.id, -1);
        Assert.True(Passes(member, Filter(UNEQUIPPED)));
        Data.shop_state.purchase_history.Add(new() { product_id = "third_team" });
        Assert.False(Passes(member, Filter(UNEQUIPPED)));
        Assert.True(Passes(member, Filter(EQUIPPED)));
    }

    [Fact]
    public void Excluded_monsters_pass_only_where_nothing_is_asked()
    {
        var monster = Give(CharacterPersonality.TOAD);
        Assert.True(InventoryFilters.Test(monster, [Filter(NONE)], [monster.id]));
        // A hidden filter counts as a question too, so the excluded monster is now turned away.
        Assert.False(InventoryFilters.Test(monster, [Filter(NONE), Filter(EQUIPPABLE, hidden: true)], [monster.id]));
    }

    [Fact]
    public void The_filter_button_goes_round_and_keeps_what_is_hidden()
    {
        // The hidden filter starts in front, yet GetNext puts the visible one first and carries
        // the hidden one behind it.
        List<InventoryFilterParams>? filters = [Filter(EQUIPPABLE, hidden: true), Filter(UNEQUIPPED)];
        var seen = new List<InventoryFilterID>();
        for (int i = 0; i < 5; i++)
        {
            filters = InventoryFilters.GetNext(filters!);
            seen.Add(filters![0].filter_id);
            Assert.Equal(EQUIPPABLE, filters[1].filter_id);
        }
        // Five steps from UNEQUIPPED wrap round through NONE and end where they began.
        Assert.Equal([NONE, EQUIPPED, LOCKED, UNLOCKED, UNEQUIPPED], seen);
        // With two visible filters there is no single one to advance, and the result is null.
        Assert.Null(InventoryFilters.GetNext([Filter(UNEQUIPPED), Filter(LOCKED)]));
    }

    /// <summary>
    /// By level, 30, 9, 5 and 2 give "cabd". By rarity the common a comes last, and b precedes c
    /// although its level is lower. By fusion, b and c share level 1 and b leads with its quality
    /// of 2.
    /// </summary>
    [Theory]
    [InlineData(InventorySort.NEW, "dcba")]
    [InlineData(InventorySort.LVL, "cabd")]
    [InlineData(InventorySort.RARITY, "bcda")]
    [InlineData(InventorySort.RARITY_ASC, "adcb")]
    [InlineData(InventorySort.FUS, "bcad")]
    public void Orders(InventorySort sort, string order)
    {
        var common = CharacterDefStore.GetOfRarity(CharacterRarity.COMMON).Values.First().personality;
        var rare = CharacterDefStore.GetOfRarity(CharacterRarity.RARE).Values.First().personality;
        var monsters = new Dictionary<char, CharacterInstance> { ['a'] = Give(common, 9), ['b'] = Give(rare, 5), ['c'] = Give(rare, 30), ['d'] = Give(rare, 2) };
        int time = 0;
        foreach (var monster in monsters.Values) monster.capture_time = ++time;
        monsters['c'].fusion_level = monsters['b'].fusion_level = 1;
        monsters['b'].fusion_quality = 2;
        // OrderBy is stable, so monsters that compare as equal would stay in the order a to d.
        string listed = string.Concat(monsters.OrderBy(monster => monster.Value, Comparer<CharacterInstance>.Create(InventorySorts.Get(sort))).Select(monster => monster.Key));
        Assert.Equal(order, listed);
    }

    [Fact]
    public void Party_members_come_first()
    {
        var (nobody, second, first) = (Give(CharacterPersonality.TOAD), Give(CharacterPersonality.TOAD), Give(CharacterPersonality.TOAD));
        // The second party is filled first, so the expected order can only come from the number of
        // the party and not from who joined earlier.
        profile.GetParty(1).AddMember(second.id, -1);
        profile.GetParty(0).AddMember(first.id, -1);
        List<CharacterInstance> monsters = [nobody, second, first];
        monsters.Sort(InventorySorts.PartySortFunDesc);
        Assert.Equal([first, second, nobody], monsters);
    }
}
