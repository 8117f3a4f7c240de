/*
 * Follows a tribute at the altar from the choice of monsters through the wait to the claim, and
 * checks the bonus that stays. Data.last_tribute_claimed holds the progress and is -1 before the
 * first claim, as the first tribute has id 0. BeginTribute takes the monsters, Step notices by the
 * network clock that the time is up, and only ClaimTribute moves the progress on. The tests share
 * one building and one AltarImpl within a test and steer the clock through QVTime.
 */
using Engine;
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public sealed class AltarTests : ProfileFixture
{
    /// <summary>
    /// Counted in seconds, like the durations. Tests move on from here, or set the clock to -1 to
    /// show that nothing begins then.
    /// </summary>
    private const double now = 63_900_000_000;

    private readonly BuildingInstance building = new() { id = BuildingID.ALTAR, level = 1 };

    /// <summary>
    /// Made on first use and then kept, so the constructor has already added the building and set
    /// the clock, and handlers and running tributes stay with the same object.
    /// </summary>
    private AltarImpl Altar => field ??= new(building);

    /// <summary>
    /// Runs once before the first test of the class; the descriptions checked at the end need the
    /// texts to be loaded.
    /// </summary>
    static AltarTests() => Texts.Load(typeof(Game).Assembly);

    public AltarTests()
    {
        Data.buildings.Add(building);
        QVTime.instance.NetworkNowSecs = now;
    }

    /// <summary>
    /// Reads as last claimed id, condition and number of monsters left. The conditions are asked in
    /// order, so a finished tribute says "ready" and a running one "paying" even if the next could
    /// be afforded.
    /// </summary>
    private string State => $"{Data.last_tribute_claimed} {(Altar.IsTributeReady() ? "ready" : Altar.IsPayingTribute() ? "paying" : Altar.CanAfford() ? "affordable" : "idle")} {Data.character_inventory.Count}";

    /// <summary>
    /// Step gets 0 as its own time, so progress can come only from the clock, which must therefore
    /// be moved first.
    /// </summary>
    private void Wait(double seconds)
    {
        QVTime.instance.NetworkNowSecs += seconds;
        Altar.Step(0);
    }

    /// <summary>
    /// At level 1 the wait is 900 seconds: 899 are too few and one more is enough. The monsters go
    /// at the beginning, the event comes when the time is up, and the id changes with the claim. A
    /// claim before the start and a second one at the end do nothing.
    /// </summary>
    [Fact]
    public void Monsters_become_a_lasting_bonus()
    {
        var paid = new List<TributeDef>();
        Altar.on_complete_tribute += paid.Add;
        Assert.Equal("-1 idle 0", State);
        List<CharacterInstance> given = [Give(EAGLE), Give(TOAD)];
        Assert.Equal("-1 affordable 2", State);
        Altar.ClaimTribute();
        Altar.BeginTribute(given);
        Wait(899);
        Assert.Equal("-1 paying 0", State);
        Wait(1);
        Assert.Equal("-1 ready 0", State);
        Assert.Equal([0], paid.Select(static tribute => tribute.id));
        Altar.ClaimTribute();
        Altar.ClaimTribute();
        Assert.Equal("0 idle 0", State);
        Assert.Equal(1.01f, Altar.GetActiveEffects()[0].GetDamageBoost(new(1, DamageType.PHYSICAL, DamageElement.NONE), given[0]));
    }

    /// <summary>A second tap, a monster sold meanwhile, one chosen twice: nothing is lost for nothing.</summary>
    [Fact]
    public void What_can_not_be_taken_changes_nothing()
    {
        var (eagle, toad, other) = (Give(EAGLE), Give(TOAD), Give(RAT));
        QVTime.instance.NetworkNowSecs = -1;
        Altar.BeginTribute([eagle, toad]);
        QVTime.instance.NetworkNowSecs = now;
        // In turn: nobody, too few, the same one twice, a wrong kind, one too many, and a toad
        // that is not itself in the inventory. All three monsters must still be there afterwards.
        foreach (var wrong in (List<CharacterInstance>[])[[], [eagle], [eagle, eagle], [eagle, other], [eagle, toad, other], [eagle, new CharacterInstance(toad)]]) Altar.BeginTribute(wrong);
        Assert.Equal("-1 affordable 3", State);
        Altar.BeginTribute([eagle, toad]);
        // A tribute is already running, so this new pair has to stay: one monster left over and
        // two new ones make the 3 below.
        Altar.BeginTribute([Give(EAGLE), Give(TOAD)]);
        Assert.Equal("-1 paying 3", State);
    }

    /// <summary>
    /// Locked monsters, party members and the fusion target are passed over. One dummy fills one
    /// gap only: it stands in for the locked eagle, but not for the toad as well once that joins
    /// the party. With the eagle unlocked again, the dummy is free to replace the toad.
    /// </summary>
    [Fact]
    public void Only_those_who_can_be_chosen_count()
    {
        var (eagle, toad) = (Give(EAGLE), Give(TOAD));
        Assert.True(Altar.CanAfford());
        eagle.is_locked = true;
        Assert.False(Altar.CanAfford());
        Give(LESSER_DUMMY_EPIC);
        Assert.True(Altar.CanAfford());
        Data.parties[0].AddMember(toad.id, -1);
        Assert.False(Altar.CanAfford());
        Data.parties[0].RemoveMember(toad.id);
        Data.fusion_target_id = toad.id;
        Assert.False(Altar.CanAfford());
        eagle.is_locked = false;
        Assert.True(Altar.CanAfford());
        Assert.Equal([], Altar.GetMissing());
    }

    /// <summary>Dummies are kept for those who are missing, and the least rare one that is good enough goes.</summary>
    [Fact]
    public void One_sees_who_would_be_given()
    {
        // With 24 claimed and 30 open at level 2, the current tribute is number 25, which asks for
        // the three monsters named below.
        Data.last_tribute_claimed = 24;
        building.level = 2;
        var tribute = Altar.GetCurrentTribute();
        // The givers stand in the same order as the characters asked for, with null where nobody
        // fits, which prints as nothing after the colon.
        string Givers() => string.Join(' ', tribute.characters.Zip(Altar.GetOffer(tribute).givers, static (member, giver) => $"{member.personality}:{giver?.def.personality}"));
        var (rat, _, _) = (Give(RAT), Give(GREATER_DUMMY_LEGENDARY), Give(LESSER_DUMMY_COMMON));
        // The common dummy is not good enough for the octopus, so the legendary one goes there and
        // the beetle stays without. Once a real octopus comes, that dummy moves on to the beetle.
        Assert.Equal("RAT:RAT OCTOPUS:GREATER_DUMMY_LEGENDARY GOLDEN_BEETLE:", Givers());
        Give(OCTOPUS);
        Assert.Equal("RAT:RAT OCTOPUS:OCTOPUS GOLDEN_BEETLE:GREATER_DUMMY_LEGENDARY", Givers());
        rat.is_locked = true;
        Assert.Equal("RAT:LESSER_DUMMY_COMMON OCTOPUS:OCTOPUS GOLDEN_BEETLE:GREATER_DUMMY_LEGENDARY", Givers());
    }

    /// <summary>
    /// Ids start at 0, so 10 open tributes are 0 to 9. With the last of them claimed the current
    /// one stays at 9 and does not move on to 10.
    /// </summary>
    [Theory]
    [InlineData(1, 10, 15)]
    [InlineData(2, 30, 30)]
    [InlineData(4, 50, 60)]
    [InlineData(7, 75, 120)]
    [InlineData(10, 100, 240)]
    public void Levels_open_more_tributes_which_take_longer(int level, int open, int minutes)
    {
        building.level = level;
        Data.last_tribute_claimed = open - 1;
        Assert.Equal((open, open - 1, minutes * 60.0), (Altar.GetNumTributesUnlocked(), Altar.GetCurrentTribute().id, Altar.GetDuration()));
        // Hands over the monsters of the first tribute that is still closed, to show that owning
        // them is not enough without the level. After the hundredth there is none, hence the empty
        // list.
        foreach (var member in TributeDefStore.Get(open)?.characters ?? []) Give(member.personality);
        Assert.False(Altar.CanAfford());
    }

    /// <summary>Whoever once started with the wrong date must not wait for that day.</summary>
    [Fact]
    public void A_tribute_of_the_future_begins_now()
    {
        Data.tribute_start_time = now + 365 * 86400.0;
        // While the clock is at -1 the wrong start can't be put right and counts as no time
        // elapsed. The first Step with a real time moves it to now, which leaves the full 900
        // seconds.
        QVTime.instance.NetworkNowSecs = -1;
        Altar.Step(0);
        Assert.Equal(0, Altar.GetTimeElapsed());
        QVTime.instance.NetworkNowSecs = now;
        Altar.Step(0);
        Assert.Equal(900, Altar.GetTimeRemaining());
        profile.WarpTime(3600);
        Altar.Step(0);
        Assert.True(Altar.IsTributeReady());
    }

    /// <summary>
    /// Having claimed id 99 means that all hundred count. The bonuses multiply: attack is the
    /// product of the damage boosts, and gap the product of what each defence boost leaves over, so
    /// 1 - gap is the part held off. Rounding hides the float error of the long products.
    /// </summary>
    [Fact]
    public void All_tributes_together_make_a_party_five_times_as_strong()
    {
        building.level = 10;
        Data.last_tribute_claimed = 99;
        var (monster, hit) = (Give(TOAD), new Damage(1, DamageType.PHYSICAL, DamageElement.NONE));
        var effects = Altar.GetActiveEffects().Values;
        float attack = effects.Aggregate(1f, (product, effect) => product * effect.GetDamageBoost(hit, monster));
        float gap = effects.Aggregate(1f, (product, effect) => product * (1 - BuildingBoosts.AltarDefenceFactor() * (effect.GetDefenseBoost(monster) - 1)));
        Assert.Equal((4.0124, 5.330, 0.4914), (Math.Round(attack, 4), Math.Round(BuildingBoosts.Altar(attack), 3), Math.Round(1 - gap, 4)));
        Assert.Equal((99, false), (Altar.GetCurrentTribute().id, Altar.CanAfford()));
    }

    /// <summary>
    /// Whole percentages appear without decimals, as in "+1%", and others keep one, as in "+0.5%".
    /// </summary>
    [Theory]
    [InlineData(0, "+1% damage")]
    [InlineData(1, "+0.5% defense")]
    [InlineData(11, "+2% attack speed")]
    [InlineData(12, "+0.8% defense")]
    [InlineData(50, "+3% attack speed")]
    [InlineData(76, "+10% critical damage")]
    public void A_tribute_says_what_it_brings(int id, string text) => Assert.Equal(text, TributeDefStore.Get(id)!.GetLocalizedDescription());
}
