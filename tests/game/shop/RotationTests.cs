/*
 * Checks what the shop offers, when the offers change and how boxes and packs run out, with a
 * catalogue host and no game screens. The tests write seeds, reset times or the network clock,
 * start the shop with OpenShop and read the products back by id or category. OpenShop builds a new
 * host while the profile stays, so whatever must outlive a restart has to come from the saved shop
 * state. Purchases go through the inherited Buy, which hands back the one answer given.
 */
using Engine;
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class RotationTests : ShopStage
{
    private static readonly string[] boxes = ["creature_box_low", "creature_box_medium", "creature_box_high"];

    private Gachapon Box(string id) => Get<CreatureBoxProduct>(id).GetGachapon();

    /// <summary>
    /// Sets come first, then singles, parted by a bar; the names inside a set are parted by spaces.
    /// The order of products and of monsters is thus part of what the seed test compares.
    /// </summary>
    private string Offers() => string.Join(" | ", shop.GetProductsByCategory("creature_sets").Concat(shop.GetProductsByCategory("creature_singles"))
        .Select(static product => product is CreatureSetProduct set
            ? string.Join(" ", set.GetCharacters())
            : $"{((CreatureSingleProduct)product).GetCharacter()}"));

    [Fact]
    public void A_new_player_needs_no_network_for_the_first_offers()
    {
        // A null date puts the network time at -1, so the reset times have to be taken from
        // NowSecs instead.
        OpenShop(date: null);
        Assert.Equal((QVTime.instance.NowSecs, QVTime.instance.NowSecs), (State.last_creature_reset_time, State.last_box_reset_time));
        Assert.Equal([15, 20, 20], boxes.Select(shop.GetQuantity));
        // Three sets and two singles make the five. Without network time the next box reset has no
        // date, hence TimeSpan.MaxValue.
        Assert.Equal((5, TimeSpan.MaxValue),
            (shop.GetProductsByCategory("creature_sets").Count + shop.GetProductsByCategory("creature_singles").Count, shop.GetTimeUntilCreatureReset()));
        // The seeds are kept before the second start: a start without a network must not roll new
        // offers.
        var (sets, singles, gacha) = (State.sets_seed, State.singles_seed, State.gacha_seed);
        OpenShop(date: null);
        Assert.Equal((sets, singles, gacha), (State.sets_seed, State.singles_seed, State.gacha_seed));
    }

    /// <summary>A player who updates the game in the evening finds the offers of the morning. Only a new kind of monster may change these words.</summary>
    [Theory]
    [InlineData(1, 2, "HALBERDIER UNDEAD_NULL_SPAWN AMAZON | CERBERUS HELLHOUND RED_WYVERN | GREEN_WYVERN MINOTAUR BONE_SIGIL | MANTICORE | DUKE_OF_NULL")]
    [InlineData(2147483646, 0, "KOBOLD_WIZARD HIPPO CHERUB | AMAZON ELDER ECHIDNA | MINOTAUR YOGI HOLY_MAIDEN | THE_MAW | PHOENIX")]
    public void A_seed_brings_the_same_offers_on_every_machine_and_during_every_event(int sets_seed, int singles_seed, string offers)
    {
        // The first start settles the reset times. The seeds written after it survive the second
        // start, which has the same date and so no reset due, and the offers are built from them.
        OpenShop();
        (State.sets_seed, State.singles_seed) = (sets_seed, singles_seed);
        // A first_dimension below 0 is what the trait test forbids in a set. Lifted to 0, these
        // four would pass that check, yet the expected offers must not shift. It has to happen
        // before the second start, which makes the offers.
        foreach (var guest in (CharacterPersonality[])[CUPID, TURKEY, LESSER_DUMMY_EPIC, LESSER_DUMMY_MASTER]) CharacterDefStore.Get(guest).first_dimension = 0;
        OpenShop();
        Assert.Equal(offers, Offers());
    }

    [Fact]
    public void A_set_has_no_trait_twice_and_nobody_is_accursed()
    {
        OpenShop();
        // Five hundred seeds are tried on one host by calling the two refill methods directly,
        // which replace the products under the same categories.
        for (int seed = 0; seed < 500; seed++)
        {
            (State.sets_seed, State.singles_seed) = (seed, seed);
            shop.AddOrReplaceSets();
            shop.AddOrReplaceSingles();
            var sets = shop.GetProductsByCategory("creature_sets").Cast<CreatureSetProduct>()
                .Select(static set => set.GetCharacters().Select(CharacterDefStore.Get).ToList()).ToList();
            // Two monsters with the same ability in a set of three would leave only 2 distinct
            // values.
            Assert.All(sets, static set => Assert.Equal(3, set.Select(static def => def.ability).Distinct().Count()));
            Assert.DoesNotContain(sets.SelectMany(static set => set),
                static def => def.tribe is CharacterTribe.ACCURSED or CharacterTribe.NONE || def.first_dimension < 0);
            string[] singles = [.. shop.GetProductsByCategory("creature_singles").Select(static product => product.Id)];
            // The low single is there with every seed; beside it hangs either the medium or the
            // high one. Whichever is absent must have quantity 0: if singles[1] is the high one,
            // the medium one is asked for.
            Assert.Equal((2, "creature_single_low", 0),
                (singles.Length, singles[0], shop.GetQuantity(singles[1] == "creature_single_high" ? "creature_single_medium" : "creature_single_high")));
        }
    }

    /// <summary>The last reset, now, the hours until the next day's monsters and until the boxes are filled. 5 January was a Monday.</summary>
    [Theory]
    [InlineData("2026-01-07T23:59:59Z", "2026-01-07T23:59:59Z", 1 / 3600.0, 96 + 1 / 3600.0)]
    [InlineData("2026-01-05T00:00:00Z", "2026-01-05T00:00:00Z", 24, 168)]
    [InlineData("2026-01-04T23:59:00Z", "2026-01-04T23:59:00Z", 1 / 60.0, 1 / 60.0)]
    [InlineData("2026-01-06T10:00:00Z", "2026-01-08T00:00:00Z", -24, 96)]
    [InlineData("2026-03-01T00:00:00Z", "2026-01-08T00:00:00Z", 0, 0)]
    public void Days_begin_at_midnight_and_weeks_on_Monday(string last, string now, double daily, double weekly)
    {
        OpenShop();
        // Written after the start, because the start may itself reset and set both times. The
        // clock moves last, and no frame runs before the questions.
        State.last_creature_reset_time = State.last_box_reset_time = Secs(last);
        Now = Secs(now);
        // Both limits count from the last reset, not from now. A reset on Tuesday 6 January at
        // 10:00 ends at Wednesday's midnight, 24 hours before Thursday's, hence -24; the next
        // Monday, the 12th, is 96 hours away. A last reset that lies in the future gives 0, so
        // both are due at once.
        Assert.Equal((daily, weekly), (shop.GetTimeUntilSetsAndSinglesReset().TotalHours, shop.GetTimeUntilCreatureReset().TotalHours));
        Assert.Equal((daily <= 0, weekly <= 0), (shop.IsTimeToResetSetsAndSingles(), shop.IsTimeToResetBoxes()));
    }

    /// <summary>The new day's monsters are there, also where yesterday's were sold out.</summary>
    [Fact]
    public void What_hangs_in_an_open_page_at_midnight_is_no_longer_sold()
    {
        // One second before a Monday begins, so a single midnight changes the day's monsters and
        // the week's boxes together.
        OpenShop("2026-01-04T23:59:59Z");
        (Data.gems, int days, int weeks) = (1000, 0, 0);
        shop.on_reset_sets_and_singles += () => days++;
        shop.on_reset_boxes += () => weeks++;
        string[] ids = ["creature_set_low", "creature_single_low", .. boxes];
        // These objects are held as an open page would hold them. After midnight the same ids lead
        // to new ones.
        var old = ids.Select(id => shop.GetProductByID(id)!).ToList();
        foreach (string id in ids[..2])
        {
            WaitForGift();
            // The tuple is evaluated from left to right: the first Buy succeeds, the second finds
            // the product sold out.
            Assert.Equal((id, BillerErrorCode.NONE, BillerErrorCode.UNKNOWN), (id, Buy(id), Buy(id)));
        }
        host.Run(2);
        Assert.Equal((1, 1), (days, weeks));
        // Bought through the old object, not by id, since a lookup would find the new product and
        // succeed.
        Assert.All(old, static product => product.Buy(static answer => Assert.Equal(BillerErrorCode.UNKNOWN, answer)));
        WaitForGift();
        Assert.All(ids, id => Assert.Equal((id, BillerErrorCode.NONE), (id, Buy(id))));
    }

    [Fact]
    public void A_box_is_emptied_capsule_by_capsule_whatever_comes_between()
    {
        OpenShop();
        Data.gems = 10_000;
        for (int i = 1; i <= 15; i++)
        {
            Assert.Equal(BillerErrorCode.NONE, Buy("creature_box_low"));
            // A restart after every capsule: the count has to come from the saved state, not from
            // the machine in memory.
            OpenShop();
            Assert.Equal((15 - i, 15 - i), (Box("creature_box_low").GetNumPullsRemaining(), shop.GetQuantity("creature_box_low")));
        }
        var rarities = Data.reroll_inventory.Select(static monster => monster.def.rarity).ToList();
        // Fifteen capsules give sixteen monsters, as the last one brings the bonus, an EPIC. It
        // turns the third rarity's 3 into 4, so 5 + 7 + 4 = 16.
        Assert.Equal((16, CharacterRarity.EPIC), (rarities.Count, rarities[^1]));
        Assert.Equal([5, 7, 4], rarities.CountBy(static rarity => rarity).OrderBy(static group => group.Key).Select(static group => group.Value));
        Assert.DoesNotContain(Data.reroll_inventory, static monster => monster.IsDummy());

        // Again from left to right: the empty box refuses, the refill is sold, and a second refill
        // is refused because the box is full.
        Assert.Equal((BillerErrorCode.UNKNOWN, BillerErrorCode.NONE, BillerErrorCode.UNKNOWN),
            (Buy("creature_box_low"), Buy("creature_box_low_reset"), Buy("creature_box_low_reset")));
        // The 170 gems are fifteen capsules and one refill. The refused purchases cost nothing.
        Assert.Equal((15, 15, 10_000 - 170), (Box("creature_box_low").GetNumPullsRemaining(), shop.GetQuantity("creature_box_low"), Data.gems));
    }

    /// <summary>Whoever has ascended can learn from dummies, though not from common ones.</summary>
    [Fact]
    public void Boxes_hold_dummies_after_the_first_ascent()
    {
        OpenShop();
        Data.mono_furthest_map_reached_idx = new(1, 0, WorldID.REGULAR);
        foreach (string id in boxes)
            for (int i = 0; i < 400; i++)
            {
                // Refilled here because 400 rounds are far more than the 15 or 20 capsules a box
                // holds. Fulfill is called without Buy, so no gems are needed.
                if (Box(id).GetNumPullsRemaining() == 0) Box(id).Reset();
                Get<CreatureBoxProduct>(id).Fulfill();
            }
        var dummies = Data.reroll_inventory.Where(static monster => monster.IsDummy()).Select(static monster => monster.def.rarity).Distinct().Order();
        Assert.Equal([CharacterRarity.RARE, CharacterRarity.EPIC, CharacterRarity.LEGENDARY, CharacterRarity.MASTER], dummies);
    }

    /// <summary>The seed decides the monsters, the counter the next ones.</summary>
    [Fact]
    public void Packs_differ_but_repeat_with_their_seed()
    {
        var portal = new AetherEventHost
        {
            current_event = new("", WorldID.DARK_CARNIVAL, RINGMASTER, new(), [CLOWN, ACROBAT, JUGGLER, RINGMASTER, RINGMISTRESS]),
        };
        // The portal is placed before the shop starts, so its event is already there when the
        // packs are offered.
        Templates.Place(new("portal") { portal });
        OpenShop();
        Data.tickets = 10_000;
        // The largest int, where adding even 1 for a counter would leave the range.
        State.sets_seed = int.MaxValue;
        // The spread opens all ten packs now. Left as a lazy sequence, they would be opened only
        // when read, after the counter has gone back to 0.
        string[] packs = [.. Enumerable.Range(0, 10).Select(_ => Open())];
        Assert.True(packs.Distinct().Count() > 3);
        State.num_packs_pulled = 0;
        Assert.Equal(packs, Enumerable.Range(0, 10).Select(_ => Open()));

        string Open()
        {
            // Emptied before each purchase, so that the count and the names belong to this pack
            // alone.
            Data.reroll_inventory.Clear();
            Assert.Equal(BillerErrorCode.NONE, Buy("monster_pack_high"));
            // No legendary monster lives behind this portal.
            Assert.Equal(3, Data.reroll_inventory.Count);
            return string.Join(" ", Data.reroll_inventory.Select(static monster => monster.def.personality));
        }
    }
}
