/*
 * Pins the figures of passive traits by asking bodies directly, mostly without a fight. The large
 * table names a question, looks it up in a dictionary and puts it to all three members of one
 * party, so that it shows both how much a trait gives and to whom. The smaller tests vary the
 * enemy, the company, the armour or the allies instead. Most read a neutral input, a damage of 1
 * or a chance of 0, so the answer is the trait's own share.
 */
using Vostle;

namespace Tests;

/// <summary>Traits that only change numbers: for their owner, a human warrior, for a human mage and for a beast that fights.</summary>
public sealed class PassiveTraitTests : DuelStage
{
    /// <summary>
    /// The order is that of the three columns in the table. The first is Us, who owns the trait.
    /// </summary>
    private static readonly CharacterPersonality[] team = [CharacterPersonality.WARRIOR, CharacterPersonality.MAGE, CharacterPersonality.MONKEY];

    /// <summary>
    /// Attributes accept constants but no delegates, so the table names its question by a key and
    /// looks up the call here. A trait that does nothing answers 1 for damage, speed and health,
    /// and 0 for chances and resistances. Keys must match the table exactly, or the lookup throws.
    /// </summary>
    private static readonly Dictionary<string, Func<WorldCharacter, WorldCharacter, float>> questions = new()
    {
        ["damage"]              = (body, foe) => body.ApplyDamageFilter(Hit(1), foe.instance).GetTotal(),
        ["critical hits"]       = (body, _) => body.ApplyTraitCritChance(0),
        ["critical damage"]     = (body, _) => body.ApplyTraitCritDamageFilter(Hit(1)).amount,
        ["speed"]               = (body, _) => body.GetAttackSpeed(),
        ["health"]              = (body, _) => body.GetTraitHPBoost(),
        ["avoidance"]           = (body, _) => body.ApplyTraitAvoidChance(0),
        ["physical resistance"] = (body, foe) => body.GetPhysicalResistance(foe),
        ["magical resistance"]  = (body, foe) => body.GetMagicalResistance(foe),
    };

    /// <summary>
    /// The foe comes first here, then the friends in the order they will stand, so the first friend
    /// becomes Us. Everybody is made with 1000 health, which Wound relies on.
    /// </summary>
    private void Meet(CharacterPersonality foe, params IEnumerable<CharacterPersonality> friends) => Meet(friends.Select(friend => Make(friend, 1000)), [Make(foe, 1000)]);

    /// <summary>
    /// Puts both sides at half of their 1000 health, so that a trait whose worth depends on health
    /// is read at a known point.
    /// </summary>
    private void Wound()
    {
        foreach (var body in ours.members.Concat(theirs.members)) body.instance.hp = 500;
    }

    /// <summary>At level 1 and at level 20. What is innate counts as the highest.</summary>
    [Theory]
    [InlineData("damage", TraitID.INTENSITY, new[] { 1.1, 1, 1 }, new[] { 3.0, 1, 1 })]
    [InlineData("damage", TraitID.VENGEFUL_HUMAN, new[] { 1.2, 1, 1 }, new[] { 3.1, 1, 1 })]
    [InlineData("damage", TraitID.RANGER, new[] { 1.15, 1, 1 }, new[] { 4.0, 1, 1 })]
    [InlineData("damage", TraitID.RAGE, new[] { 1.6, 1, 1 }, new[] { 3.5, 1, 1 })]
    [InlineData("damage", TraitID.MERCILESS, new[] { 1.6, 1, 1 }, new[] { 3.5, 1, 1 })]
    [InlineData("damage", TraitID.GLASS_CANNON, new[] { 2.01, 1, 1 }, new[] { 6.0, 1, 1 })]
    [InlineData("damage", TraitID.TRIBALISM, new[] { 1.075, 1.075, 1 }, new[] { 2.5, 2.5, 1 })]
    [InlineData("damage", TraitID.ARCANE_KNOWLEDGE, new[] { 1, 1.08, 1 }, new[] { 1, 2.6, 1 })]
    [InlineData("damage", TraitID.COMBAT_BLESSING, new[] { 1.08, 1, 1.08 }, new[] { 2.6, 1, 2.6 })]
    [InlineData("damage", TraitID.ANCIENT_POWER, new[] { 1.12, 1, 1.12 }, new[] { 1.5, 1, 1.5 })]
    [InlineData("damage", TraitID.SHARED_STRENGTH, new[] { 1, 1.12, 1 }, new[] { 1, 1.5, 1 })]
    [InlineData("damage", TraitID.PICK_N_MIX, new[] { 1.035, 1.035, 1.035 }, new[] { 1.7, 1.7, 1.7 })]
    [InlineData("damage", TraitID.TEAM_PLAYER, new[] { 1.05, 1.05, 1.05 }, new[] { 2.0, 2, 2 })]
    [InlineData("critical hits", TraitID.FOCUS, new[] { 0.005, 0, 0 }, new[] { 0.1, 0, 0 })]
    [InlineData("critical hits", TraitID.OPTIMIZED_SPOTTER, new[] { 0.00375, 0.00375, 0 }, new[] { 0.075, 0.075, 0 })]
    [InlineData("critical hits", TraitID.SPOTTER, new[] { 0.0025, 0.0025, 0.0025 }, new[] { 0.05, 0.05, 0.05 })]
    [InlineData("critical damage", TraitID.HEAVY_HITTER, new[] { 1.1, 1, 1 }, new[] { 3.0, 1, 1 })]
    [InlineData("critical damage", TraitID.LASER_SIGHT, new[] { 1.05, 1.05, 1.05 }, new[] { 2.0, 2, 2 })]
    [InlineData("speed", TraitID.HASTE, new[] { 1.11, 1, 1 }, new[] { 1.3, 1, 1 })]
    [InlineData("speed", TraitID.HORSE_ENERGY, new[] { 1.01, 1.01, 1.01 }, new[] { 1.2, 1.2, 1.2 })]
    [InlineData("health", TraitID.FORTITUDE, new[] { 1.11, 1, 1 }, new[] { 1.3, 1, 1 })]
    [InlineData("avoidance", TraitID.SNEAKY, new[] { 0.01, 0, 0 }, new[] { 0.2, 0, 0 })]
    [InlineData("avoidance", TraitID.ESCAPIST, new[] { 0.0075, 0.0075, 0 }, new[] { 0.15, 0.15, 0 })]
    [InlineData("avoidance", TraitID.LITTLE_FRIEND, new[] { 0, 0, 0.01 }, new[] { 0, 0, 0.2 })]
    [InlineData("avoidance", TraitID.TACTICAL, new[] { 0.005, 0.005, 0.005 }, new[] { 0.1, 0.1, 0.1 })]
    [InlineData("physical resistance", TraitID.STEELY, new[] { 0.11, 0, 0 }, new[] { 0.3, 0, 0 })]
    [InlineData("physical resistance", TraitID.PHYSICAL_IMMUNITY, new[] { 1.0, 0, 0 }, new[] { 1.0, 0, 0 })]
    [InlineData("physical resistance", TraitID.ETHEREAL, new[] { 0.12, 0, 0 }, new[] { 0.5, 0, 0 })]
    [InlineData("physical resistance", TraitID.MAGIC_ARMOR, new[] { -0.12, 0, 0 }, new[] { -0.5, 0, 0 })]
    [InlineData("physical resistance", TraitID.MUD_SHIELD, new[] { 0.01, 0.01, 0.01 }, new[] { 0.2, 0.2, 0.2 })]
    [InlineData("physical resistance", TraitID.CONNOISSEUR, new[] { 0.22, 0, 0 }, new[] { 0.6, 0, 0 })]
    [InlineData("physical resistance", TraitID.SOULLESS, new[] { 0.11, 0, 0 }, new[] { 0.3, 0, 0 })]
    [InlineData("physical resistance", TraitID.GLASS_CANNON, new[] { -0.91, 0, 0 }, new[] { -3.0, 0, 0 })]
    [InlineData("physical resistance", TraitID.SHIMMER, new[] { 0.25, 0.25, 0.25 }, new[] { 0.25, 0.25, 0.25 })]
    [InlineData("physical resistance", TraitID.SINE_ANIMA, new[] { 0.3, 0.3, 0.3 }, new[] { 0.3, 0.3, 0.3 })]
    [InlineData("physical resistance", TraitID.VAINGLORY, new[] { -1.0, 0, 0 }, new[] { -1.0, 0, 0 })]
    [InlineData("magical resistance", TraitID.SINE_ANIMA, new[] { 0.3, 0.3, 0.3 }, new[] { 0.3, 0.3, 0.3 })]
    [InlineData("magical resistance", TraitID.VAINGLORY, new[] { -1.0, 0, 0 }, new[] { -1.0, 0, 0 })]
    [InlineData("magical resistance", TraitID.SOULLESS, new[] { 0.11, 0, 0 }, new[] { 0.3, 0, 0 })]
    [InlineData("magical resistance", TraitID.CONNOISSEUR, new[] { 0.22, 0, 0 }, new[] { 0.6, 0, 0 })]
    [InlineData("magical resistance", TraitID.GLASS_CANNON, new[] { -0.91, 0, 0 }, new[] { -3.0, 0, 0 })]
    [InlineData("magical resistance", TraitID.PSYCHIC_SHIELD, new[] { 0.11, 0, 0 }, new[] { 0.3, 0, 0 })]
    [InlineData("magical resistance", TraitID.MAGIC_IMMUNITY, new[] { 1.0, 0, 0 }, new[] { 1.0, 0, 0 })]
    [InlineData("magical resistance", TraitID.ETHEREAL, new[] { -0.12, 0, 0 }, new[] { -0.5, 0, 0 })]
    [InlineData("magical resistance", TraitID.MAGIC_ARMOR, new[] { 0.12, 0, 0 }, new[] { 0.5, 0, 0 })]
    [InlineData("magical resistance", TraitID.STRANGE_MAGIC, new[] { 0.01, 0.01, 0.01 }, new[] { 0.2, 0.2, 0.2 })]
    [InlineData("magical resistance", TraitID.SHIMMER, new[] { 0.25, 0.25, 0.25 }, new[] { 0.25, 0.25, 0.25 })]
    public void They_are_worth_more_with_every_level(string question, TraitID trait, double[] first, double[] last)
    {
        // Each row gives the owner, the mage and the monkey at level 1 and then at level 20.
        // TRIBALISM, for example, gives 1.075 to the two humans and leaves the monkey at 1, while
        // LITTLE_FRIEND gives its owner nothing and the monkey 0.01. Growth differs as well:
        // INTENSITY goes from 1.1 to 3, HASTE from 1.11 just to 1.3, and SHIMMER stays at 0.25.
        Meet(kind, team);
        Wound();
        // The table covers many classes of trait, so it asks for the common base and keeps the
        // instance, whose level is changed below.
        var instance = Give<TraitImpl>(Us, trait).instance;
        // Level -1 marks an innate trait and must give the same figures as level 20.
        foreach (var (level, values) in new[] { (1, first), (20, last), (-1, last) })
        {
            // Raised on a trait already in place, so its worth has to follow the present level and
            // not the one it started with.
            instance.level = level;
            // Floats widened to double carry a tail, 1.1f being about 1.10000002, and comparing
            // sequences allows no tolerance. Five digits remove the tail and still keep the finest
            // figure in the table, 0.00375.
            Assert.Equal(values, ours.members.Select(body => Math.Round(questions[question](body, Them), 5)));
        }
    }

    /// <summary>A common enemy of each tribe, a rare one of the undead and a human boss.</summary>
    [Theory]
    [InlineData(TraitID.VENGEFUL_HUMAN, new[] { 3.1, 1, 1, 1, 1, 3.1 })]
    [InlineData(TraitID.VENGEFUL_BEAST, new[] { 1, 3.1, 1, 1, 1, 1 })]
    [InlineData(TraitID.VENGEFUL_DEMON, new[] { 1, 1, 3.1, 1, 1, 1 })]
    [InlineData(TraitID.VENGEFUL_UNDEAD, new[] { 1, 1, 1, 3.1, 3.1, 1 })]
    [InlineData(TraitID.RANGER, new[] { 4.0, 4, 4, 4, 1, 4 })]
    [InlineData(TraitID.GIANT_KILLER, new[] { 1.0, 1, 1, 1, 1, 5 })]
    public void Some_have_their_favourite_enemies(TraitID trait, double[] factors)
    {
        Meet(kind, kind);
        Give(Us, trait, 20);
        // The order matches the columns of factors. The vampire separates RANGER, which gives it
        // 1, from VENGEFUL_UNDEAD, which gives it 3.1 like the skeleton. The cyclops counts as a
        // human and as a giant.
        CharacterPersonality[] foes =
        [
            CharacterPersonality.WARRIOR, CharacterPersonality.RAT, CharacterPersonality.GHOUL, CharacterPersonality.SKELETON,
            CharacterPersonality.VAMPIRE, CharacterPersonality.CYCLOPS,
        ];
        // The filter needs just the instance of a victim, so each foe is made for the question and
        // never joins a party.
        Assert.Equal(factors, foes.Select(foe => Math.Round(Us.ApplyDamageFilter(Hit(1), Make(foe)).amount, 5)));
    }

    [Theory]
    [InlineData(TraitID.LONE_WARRIOR, CharacterPersonality.WARRIOR, CharacterPersonality.MAGE, 1.15, 4)]
    [InlineData(TraitID.LONE_WARRIOR, CharacterPersonality.WARRIOR, CharacterPersonality.RAT, 1, 1)]
    [InlineData(TraitID.LONE_MAGE, CharacterPersonality.MAGE, CharacterPersonality.RAT, 1.15, 4)]
    [InlineData(TraitID.LONE_MAGE, CharacterPersonality.MAGE, CharacterPersonality.TOAD, 1, 1)]
    [InlineData(TraitID.LONE_MAGE, CharacterPersonality.WARRIOR, CharacterPersonality.RAT, 1, 1)]
    [InlineData(TraitID.ELITIST, CharacterPersonality.NYMPH, CharacterPersonality.ANGEL, 1.65, 1.65)]
    [InlineData(TraitID.ELITIST, CharacterPersonality.NYMPH, CharacterPersonality.ELDER, 1, 1)]
    public void Some_look_at_their_company(TraitID trait, CharacterPersonality owner, CharacterPersonality friend, double first, double last)
    {
        Meet(kind, owner, friend);
        // The same company is read at both levels. A warrior with LONE_WARRIOR has 1.15 beside a
        // mage but 1 beside a rat, and no level changes that 1. LONE_MAGE does nothing for a
        // warrior, whatever the company. ELITIST keeps 1.65 at either level.
        var instance = Give<TraitImpl>(Us, trait).instance;
        Assert.Equal(first, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
        instance.level = 20;
        Assert.Equal(last, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
    }

    /// <summary>A blow of 1000 against a resistance of nine tenths.</summary>
    [Theory]
    [InlineData(TraitID.PIERCING, CharacterPersonality.WARRIOR, 1, 150)]
    [InlineData(TraitID.PIERCING, CharacterPersonality.WARRIOR, 20, 1000)]
    [InlineData(TraitID.PIERCING, CharacterPersonality.MAGE, 20, 100)]
    [InlineData(TraitID.PIERCING_MAGICAL, CharacterPersonality.MAGE, 1, 150)]
    [InlineData(TraitID.PIERCING_MAGICAL, CharacterPersonality.MAGE, 20, 1000)]
    [InlineData(TraitID.PIERCING_MAGICAL, CharacterPersonality.WARRIOR, 20, 100)]
    public void Some_go_through_any_armour(TraitID trait, CharacterPersonality owner, int level, long loss)
    {
        // Large health lets a blow of 1000 land without killing. Strength and intellect are both
        // raised, so warrior and mage strike equally hard.
        Meet(kind, owner);
        (Them.instance.hp, Them.instance.max_hp) = (10_000, 10_000);
        (Us.instance.str, Us.instance.@int) = (330, 330);
        Give(Us, trait, level);
        // Each shield gives 0.01 a level, so level 90 makes nine tenths, one against physical and
        // one against magical damage. Unpierced, 100 of 1000 come through. At level 1 piercing
        // takes 0.05 off the resistance, which leaves 0.85 and lets 150 through. At level 20
        // nothing is left of it, and the loss stops at 1000 instead of rising above it. A trait of
        // the wrong kind for its owner's attack leaves the 100 as it was.
        foreach (var shield in new[] { TraitID.MUD_SHIELD, TraitID.STRANGE_MAGIC }) Give(Them, shield, 90);
        // A high roll, so that the blow is not avoided and the loss depends on resistance alone.
        Rolls(0.95);
        Assert.Equal(loss, Loss(Them, () => Us.Attack(Them)));
    }

    [Fact]
    public void A_deadly_aim_hits_though_it_is_blind_and_its_victim_invisible()
    {
        Meet();
        Us.AddEffect(new BlindEffect(60, TraitID.NONE), null);
        // These rolls make the blind attack miss.
        Rolls(0.9, 0.9, 0);
        Assert.Equal(0, Loss(Them, () => Us.Attack(Them)));
        Give(Us, TraitID.DEADLY_AIM);
        // The same rolls once more, as the first attack has used them up. What differs is the
        // trait, so the 10 is its doing.
        Rolls(0.9, 0.9, 0);
        Assert.Equal(10, Loss(Them, () => Us.Attack(Them)));
    }

    /// <summary>Not to those who lend too, and never a weakness.</summary>
    [Fact]
    public void An_ally_lends_half_of_what_protects_it()
    {
        // The first argument is the foe; the other two make our party, with the lender in front.
        Meet(kind, kind, kind);
        var friend = ours.members[1];
        Give(Us, TraitID.ALLY);
        // At level 20 this gives its owner 0.5 against physical damage and -0.5 against magical.
        Give(Us, TraitID.ETHEREAL, 20);
        // Half of 0.5 reaches the friend, while the -0.5 is not passed on and leaves it at 0.
        Assert.Equal((0.25f, 0f), (friend.GetPhysicalResistance(Them), friend.GetMagicalResistance(Them)));
        // Lending costs the owner nothing, since it keeps its whole 0.5. Without an attacker
        // nothing is lent.
        Assert.Equal((0.5f, 0f), (Us.GetPhysicalResistance(Them), friend.GetPhysicalResistance(null)));
        // Added to the friend's list of traits without Give, which is enough to make it a lender
        // and end the loan.
        friend.instance.traits.Add(new(TraitDefStore.Get(TraitID.ALLY), 1));
        Assert.Equal(0, friend.GetPhysicalResistance(Them));
    }

    /// <summary>In single precision a twentieth of a hundred is less than five.</summary>
    [Theory]
    [InlineData(1, 7, 7)]
    [InlineData(1, 100, 104)]
    [InlineData(20, 100, 200)]
    public void The_greedy_find_more_gold(int level, int gold, int found)
    {
        Meet();
        Give(Us, TraitID.GREEDY, level);
        // Asked of the party, not of the body that owns the trait. The bonus is 5% a level and
        // fractions are dropped: 7 at level 1 would be 7.35 and stays 7, and 100 becomes 104 for
        // the reason given above. At level 20 the gold doubles.
        Assert.Equal(found, ours.ApplyTraitGoldFilter(gold));
    }
}
