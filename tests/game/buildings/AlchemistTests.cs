/*
 * Plays through the three machines of the alchemist: one item into another, two potions into one,
 * many monsters into a rarer one. Each test sets the building's level, hands out the inputs, calls
 * the machine and then looks at the inventory, the cooldown in Data.alchemist_state and the list
 * told, which collects what the three completion events report. Time moves only when a test
 * changes Now, and a finished cooldown is noticed by Step, by paying gems or by ResetCooldowns.
 * Chance is pinned by replacing Util.random before the call wherever the outcome matters.
 */
using Vostle;
using static Vostle.ItemType;

namespace Tests;

public sealed class AlchemistTests : MachineFixture
{
    private readonly BuildingInstance building;
    private readonly AlchemistImpl alchemist;
    /// <summary>
    /// Holds objects because the events differ in what they carry: the transformer and the
    /// condenser report an ItemType, the rarifier the monster itself. xUnit makes a new instance of
    /// the class for each test, so the list starts empty.
    /// </summary>
    private readonly List<object> told = [];

    /// <summary>
    /// Starts at level 1; tests that need more raise building.level afterwards, and the machine
    /// follows because it holds this same building. Subscribing here, before anything is made, lets
    /// told catch every completion in order.
    /// </summary>
    public AlchemistTests()
    {
        building = Stand(BuildingID.ALCHEMIST, 1);
        alchemist = new(building);
        alchemist.on_complete_transformation += item => told.Add(item);
        alchemist.on_complete_condensation += item => told.Add(item);
        alchemist.on_complete_rarification += monster => told.Add(monster);
    }

    /// <summary>
    /// The preview works on an item that nobody owns and uses nothing up. Each line of the odds
    /// ends with a line end except the one for "destroy", so the expected strings must keep that
    /// difference. The level changes the odds and also the wait: at level 8 a lesser scroll takes 7
    /// minutes and a large multi potion 10.5.
    /// </summary>
    [Theory]
    [InlineData(2, LARGE_HP_POTION, "10% - large potion\n90% - medium potion\n", 15)]
    [InlineData(3, LARGE_HP_POTION, "80% - large potion\n20% - mega potion\n", 15)]
    [InlineData(6, LARGE_HP_POTION, "70% - large potion\n30% - mega potion\n", 15)]
    [InlineData(2, SMALL_ATK_POTION, "80% - small potion\n20% - medium potion\n", 5)]
    [InlineData(2, MEGA_REVIVE, "80% - large potion\n20% - destroy", 30)]
    [InlineData(5, MEGA_HP_POTION, "80% - mega potion\n20% - destroy", 30)]
    [InlineData(8, LARGE_ATK_AND_DEF, "90% - large multi potion\n10% - destroy", 10.5)]
    [InlineData(1, GREATER_ICE_SCROLL, "80% - lesser scroll\n20% - destroy", 20)]
    [InlineData(8, LESSER_ICE_SCROLL, "70% - lesser scroll\n30% - greater scroll\n", 7)]
    public void The_odds_stand_before_the_deed(int level, ItemType item, string odds, double minutes)
    {
        building.level = level;
        var result = alchemist.GetPotentialTransformerOutput(new(item));
        Assert.Equal((odds, TimeSpan.FromMinutes(minutes)), (result.ToString(), result.cooldown));
    }

    /// <summary>
    /// The first steered number decides the size and the second the kind. At level 6 a medium
    /// potion stays medium in 70% of cases, so 0.69 gives medium ones and 0.71 large ones. The
    /// input's own kind is missing from the expected list, even in another size.
    /// </summary>
    [Theory]
    [InlineData(6, MEDIUM_HP_POTION, 0.69, new[] { MEDIUM_ATK_SPEED_POTION, MEDIUM_ATK_POTION, MEDIUM_DEF_POTION, MEDIUM_HOLY_WATER, MEDIUM_AVOID_POTION })]
    [InlineData(6, MEDIUM_HP_POTION, 0.71, new[] { LARGE_ATK_SPEED_POTION, LARGE_ATK_POTION, LARGE_DEF_POTION, LARGE_HOLY_WATER, LARGE_AVOID_POTION })]
    [InlineData(2, LARGE_HOLY_WATER, 0.89, new[] { MEDIUM_HP_POTION, MEDIUM_ATK_SPEED_POTION, MEDIUM_ATK_POTION, MEDIUM_DEF_POTION, MEDIUM_AVOID_POTION })]
    [InlineData(6, REVIVE, 0, new[] { LARGE_HP_POTION, LARGE_ATK_SPEED_POTION, LARGE_ATK_POTION, LARGE_DEF_POTION, LARGE_HOLY_WATER, LARGE_AVOID_POTION })]
    [InlineData(6, LESSER_FIRE_SCROLL, 0.9, new[] { GREATER_ATTACK_SCROLL, GREATER_ICE_SCROLL, GREATER_STUN_SCROLL, GREATER_BANISH_SCROLL })]
    public void An_item_becomes_any_other_of_its_kind(int level, ItemType item, double draw, ItemType[] others)
    {
        building.level = level;
        var found = new HashSet<ItemType>();
        for (int i = 0; i < others.Length; i++)
        {
            var input = Give(item);
            // Aims at the middle of each equal share, away from the borders where rounding could
            // tip the choice: with five others the draws are 0.1, 0.3, 0.5, 0.7 and 0.9.
            Util.random = new SteeredRandom(draw, (i + 0.5) / others.Length);
            var output = alchemist.Transform(input)!;
            Assert.Equal([output], Data.item_inventory);
            found.Add(output.item_type);
            // The output has to go, since the next round expects its own output to be the only
            // item. Now stands still meanwhile, so later rounds transform while the earlier
            // cooldown is still running.
            profile.DepleteItem(output);
        }
        // A set drops repeats, so this holds only if each draw led to a different item. Sorting
        // both sides leaves open which draw gives which.
        Assert.Equal(others.Order(), found.Order());
    }

    /// <summary>
    /// Null from Transform can mean a refusal or a destroyed item; the used-up input and the
    /// running cooldown show that it is the latter. The end is inclusive: after exactly 30 minutes
    /// Step reports NONE and the machine is free.
    /// </summary>
    [Fact]
    public void A_destroyed_item_cools_down_as_well()
    {
        Util.random = new SteeredRandom(0.95);
        Assert.Null(alchemist.Transform(Give(MEGA_HP_POTION)));
        Assert.Empty(Bag);
        Assert.True(alchemist.IsTransformerActive());
        Now += 30 * minute;
        alchemist.Step(0);
        Assert.Equal([NONE], told);
        Assert.False(alchemist.IsTransformerActive());
    }

    /// <summary>
    /// In the mixed rows the smaller potion limits the product: MEGA_HP_POTION with
    /// SMALL_DEF_POTION gives only SMALL_DEF_AND_HP. The level counts too, as two LARGE_HP_POTION
    /// give one of the same at level 3 and a MEGA_HP_POTION at level 4. Level 8 shortens the wait
    /// for the same pair from 20 to 14 minutes. NONE marks a refusal.
    /// </summary>
    [Theory]
    [InlineData(2, SMALL_HP_POTION, SMALL_HP_POTION, MEDIUM_HP_POTION, 10)]
    [InlineData(4, LARGE_DEF_POTION, MEDIUM_ATK_POTION, MEDIUM_ATK_AND_DEF, 20)]
    [InlineData(8, MEDIUM_ATK_POTION, LARGE_DEF_POTION, MEDIUM_ATK_AND_DEF, 14)]
    [InlineData(4, MEGA_HP_POTION, SMALL_DEF_POTION, SMALL_DEF_AND_HP, 10)]
    [InlineData(3, LARGE_HP_POTION, LARGE_HP_POTION, LARGE_HP_POTION, 30)]
    [InlineData(4, LARGE_HP_POTION, LARGE_HP_POTION, MEGA_HP_POTION, 30)]
    [InlineData(3, LARGE_HOLY_WATER, MEGA_AVOID_POTION, MEDIUM_HOLY_AND_AVOID, 30)]
    [InlineData(2, REVIVE, REVIVE, MEGA_REVIVE, 30)]
    [InlineData(4, LARGE_HOLY_WATER, MEGA_REVIVE, REVIVE_AND_HOLY, 30)]
    [InlineData(3, LARGE_HOLY_WATER, MEGA_REVIVE, NONE, 0)]
    // It shows a product for these, but would not make it.
    [InlineData(3, LARGE_HP_POTION, MEDIUM_HP_POTION, NONE, 0)]
    [InlineData(10, MEGA_HP_POTION, MEGA_ATK_POTION, NONE, 0)]
    [InlineData(10, REVIVE, LARGE_HP_POTION, NONE, 0)]
    public void Two_potions_make_one(int level, ItemType first, ItemType second, ItemType product, int minutes)
    {
        building.level = level;
        var (one, other) = (Give(first), Give(second));
        // Asked before condensing, because a successful Condense uses up both potions and the
        // answer would no longer be about them.
        Assert.Equal(product != NONE, alchemist.CanCondense(one, other));
        Assert.Equal(product, alchemist.Condense(one, other)?.item_type ?? NONE);
        Assert.Equal(product == NONE ? [first, second] : [product], Bag);
        // A refusal must not start the cooldown. Its end then still lies before Now and the
        // difference is negative, which Max turns into the 0 of those rows.
        Assert.Equal(minutes * minute, Math.Max(0, Data.alchemist_state.condenser_cooldown_end - Now));
    }

    /// <summary>
    /// Puts the smaller input first in each key, so a recipe entered as A with B and again as B
    /// with A counts as a repeat and fails. The order of the inputs must not matter to the player,
    /// as the rows above with LARGE_DEF_POTION and MEDIUM_ATK_POTION show. Adding or removing a
    /// recipe changes the count.
    /// </summary>
    [Fact]
    public void Every_recipe_is_known_once()
    {
        Assert.Equal(256, CondenserRecipeStore.recipes.Count);
        Assert.Distinct(CondenserRecipeStore.recipes.Keys.Select(static pair => (Math.Min((int)pair.input_0, (int)pair.input_1), Math.Max((int)pair.input_0, (int)pair.input_1))));
    }

    /// <summary>
    /// The number needed falls with the level, from 8 at level 5 to 6 at level 9, while the wait
    /// depends on the rarity put in. CanRarify and Rarify are checked apart: COMMON at level 4 is
    /// not open, yet Rarify called directly makes the monster.
    /// </summary>
    [Theory]
    [InlineData(4, 8, CharacterRarity.COMMON, false, 0.5)]
    [InlineData(5, 8, CharacterRarity.COMMON, true, 0.5)]
    [InlineData(7, 7, CharacterRarity.RARE, true, 1)]
    [InlineData(8, 7, CharacterRarity.EPIC, false, 6)]
    [InlineData(9, 6, CharacterRarity.EPIC, true, 6)]
    [InlineData(10, 6, CharacterRarity.LEGENDARY, true, 12)]
    public void Many_monsters_make_a_rarer_one(int level, int num, CharacterRarity rarity, bool is_open, double hours)
    {
        building.level = level;
        Assert.Equal(is_open, alchemist.CanRarify(rarity));
        var kinds = CharacterDefStore.GetOfRarity(rarity).Keys.ToList();
        // One more than needed, so that the same list serves for one monster too many and, without
        // its first, for the right number.
        var monsters = Enumerable.Range(0, num + 1).Select(i => Give(kinds[i])).ToList();
        var odd = Give(CharacterPersonality.ANCIENT_ASTRONAUT);
        Assert.Null(alchemist.Rarify(monsters));
        // Leaving out two and adding odd gives num + 1 - 2 + 1 = num, so the count is right and
        // the refusal is down to odd alone.
        Assert.Null(alchemist.Rarify([.. monsters[2..], odd]));

        var made = alchemist.Rarify(monsters[1..])!;
        Assert.Equal<CharacterInstance>([monsters[0], odd, made], Data.character_inventory);
        // The consumed count is exactly num, which also proves that the two refused attempts
        // counted nothing.
        Assert.Equal((rarity + 1, 1, 0, num), (made.def.rarity, made.level, made.def.first_dimension, Data.num_characters_consumed));
        Assert.Equal(hours * hour, Data.alchemist_state.rarifier_cooldown_end - Now);
    }

    /// <summary>
    /// A caller may still hold an object that has left the inventory, or pass the same one twice;
    /// both must be refused without using up what is left.
    /// </summary>
    [Fact]
    public void What_is_gone_or_chosen_twice_makes_nothing()
    {
        building.level = 10;
        var (used, left) = (Give(SMALL_HP_POTION), Give(SMALL_HP_POTION));
        profile.DepleteItem(used);
        Assert.Null(alchemist.Transform(used));
        Assert.Null(alchemist.Condense(used, left));
        Assert.Null(alchemist.Condense(left, left));
        Assert.Equal([left], Data.item_inventory);

        var toads = Enumerable.Range(0, 6).Select(_ => Give(CharacterPersonality.TOAD)).ToList();
        // Five toads and one of them again make six, the number needed at level 10, so only the
        // repeat can be the reason for the refusal.
        Assert.Null(alchemist.Rarify([.. toads[1..], toads[1]]));
        profile.SellCharacter(toads[0]);
        Assert.Null(alchemist.Rarify(toads));
        Assert.Equal(5, Data.character_inventory.Count);

        // With the clock at -1 even a good potion is refused. The three ends still at -1 show that
        // none of the refusals above started a cooldown.
        Now = -1;
        Assert.Null(alchemist.Transform(left));
        Assert.Equal((-1, -1, -1), (Data.alchemist_state.transformer_cooldown_end, Data.alchemist_state.condenser_cooldown_end, Data.alchemist_state.rarifier_cooldown_end));
    }

    /// <summary>
    /// The price in these rows is 5 gems for each begun ten minutes, where a full ten already
    /// counts as the next: 599 seconds cost 5, 600 and 1199 cost 10, 1800 cost 20.
    /// </summary>
    [Theory]
    [InlineData(599, 5)]
    [InlineData(600, 10)]
    [InlineData(1199, 10)]
    [InlineData(1800, 20)]
    public void Gems_end_a_cooldown(double seconds_left, int price)
    {
        Data.gems = price - 1;
        // Nothing is running yet, so this must not report a completion; the single entry in told
        // at the end depends on it.
        alchemist.ForceCompleteTransform();
        alchemist.Transform(Give(MEGA_HP_POTION));
        // A mega potion keeps the machine busy for 1800 seconds, so going forward by the rest
        // leaves exactly seconds_left.
        Now += 1800 - seconds_left;
        Assert.Equal(price, alchemist.GetTransformerSkipPrice());
        alchemist.ForceCompleteTransform();
        Assert.True(alchemist.IsTransformerActive());

        Data.gems = 100;
        double now = Now;
        // There are gems enough now, but with the clock at -1 the skip must neither be offered nor
        // paid for.
        Now = -1;
        Assert.False(alchemist.CanAffordSkipTransform());
        alchemist.ForceCompleteTransform();
        Assert.Equal(100, Data.gems);
        Now = now;
        alchemist.ForceCompleteTransform();
        // The second call finds nothing running and must not take gems or report again: at a price
        // of 5, 95 gems stay and told has one entry.
        alchemist.ForceCompleteTransform();
        Assert.Equal((100 - price, false, 1), (Data.gems, alchemist.IsTransformerActive(), told.Count));
    }

    /// <summary>The computer's date was a year ahead when it began.</summary>
    [Fact]
    public void A_cooldown_never_lasts_longer_than_its_length()
    {
        Now += 365 * 24 * hour;
        alchemist.Transform(Give(SMALL_HP_POTION));
        Now = 1e9;
        // This Step meets an end that lies far beyond the five minutes of a small potion and pulls
        // it back to five minutes from the new Now. It has to run before the clock moves on, as
        // the wait is counted from here.
        alchemist.Step(0);
        Now += 5 * minute - 1;
        alchemist.Step(0);
        Assert.True(alchemist.IsTransformerActive());
        Now += 1;
        alchemist.Step(0);
        Assert.False(alchemist.IsTransformerActive());
    }

    /// <summary>
    /// The completions arrive as transformer, condenser, rarifier, although the machines were
    /// started the other way round. The second reset finds all of them ready and adds nothing.
    /// </summary>
    [Fact]
    public void All_machines_can_be_made_ready_at_once()
    {
        building.level = 7;
        var monster = alchemist.Rarify([.. Enumerable.Range(0, 7).Select(_ => Give(CharacterPersonality.TOAD))])!;
        alchemist.Condense(Give(SMALL_HP_POTION), Give(SMALL_HP_POTION));
        var item = alchemist.Transform(Give(SMALL_HP_POTION))!;
        alchemist.ResetCooldowns();
        alchemist.ResetCooldowns();
        Assert.Equal([item.item_type, MEDIUM_HP_POTION, monster], told);
    }
}
