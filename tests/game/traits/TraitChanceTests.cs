/*
 * Measures the chance of each trait at level 1 and at level 20. Procs gathers the traits that have
 * fired, while Exchange lets both sides strike once under a roll fixed by Luck. Just above the
 * chance the trait must keep silent, just below it must fire. Between the levels the record, the
 * enemy's effects and the waiting times are cleared, so that the second measurement starts like
 * the first.
 */
using Vostle;

namespace Tests;

/// <summary>Two parties exchange blows: how often does each trait fire?</summary>
public sealed class TraitChanceTests : DuelStage
{
    /// <summary>
    /// Has to stay well below the smallest chance in the table, 0.0075, or the lower roll would
    /// fall to zero or under it.
    /// </summary>
    private const double just = 0.0005;

    /// <summary>At level 1 and at level 20.</summary>
    [Theory]
    [InlineData(TraitID.STAFF_BASH, 0.11, 0.3)]
    [InlineData(TraitID.COMBO_HITTER, 0.11, 0.3)]
    [InlineData(TraitID.BIG_MEATY_CLAWS, 0.3, 0.3)]
    [InlineData(TraitID.DARKNESS, 0.06, 0.25)]
    [InlineData(TraitID.LOBOTOMIZE, 0.2, 0.2)]
    [InlineData(TraitID.MESMERIZE, 0.2, 0.2)]
    [InlineData(TraitID.SLIME, 0.25, 0.25)]
    [InlineData(TraitID.SHARP_TONGUE, 0.25, 0.25)]
    [InlineData(TraitID.HAMSTRING, 0.06, 0.25)]
    [InlineData(TraitID.SILENCE, 0.06, 0.25, CharacterPersonality.MAGE)]
    [InlineData(TraitID.VOODOO, 0.2, 0.2)]
    [InlineData(TraitID.AUTOTOMY, 0.2, 0.2)]
    [InlineData(TraitID.DISTRACTION, 0.2, 0.2)]
    [InlineData(TraitID.LUXURIA, 0.2, 0.2)]
    [InlineData(TraitID.GROWL, 0.2, 0.2)]
    [InlineData(TraitID.WAIL, 0.2, 0.2)]
    [InlineData(TraitID.HOWL, 0.2, 0.2)]
    [InlineData(TraitID.PRIDE, 0.1, 0.1)]
    [InlineData(TraitID.ECTOPLASM, 0.2, 0.2)]
    [InlineData(TraitID.VENOMOUS, 0.2, 0.2)]
    [InlineData(TraitID.HEMOTOXIC, 0.2, 0.2)]
    [InlineData(TraitID.NEUROTOXIC, 0.2, 0.2)]
    [InlineData(TraitID.BURN, 0.2, 0.2)]
    [InlineData(TraitID.INFERNO, 0.2, 0.2)]
    [InlineData(TraitID.FIRE_BATH, 0.2, 0.2)]
    [InlineData(TraitID.ETERNAL_FLAME, 0.2, 0.2)]
    [InlineData(TraitID.HEALTH_STEAL, 0.25, 0.25)]
    [InlineData(TraitID.DIVINE_INSPIRATION, 0.01, 0.01)]
    [InlineData(TraitID.POUND, 0.2, 0.2)]
    [InlineData(TraitID.RAMPAGE, 0.2, 0.2)]
    [InlineData(TraitID.HEAVY_WAVES, 0.2, 0.2)]
    [InlineData(TraitID.MBF, 0.2, 0.2)]
    [InlineData(TraitID.REND, 0.01, 0.2)]
    [InlineData(TraitID.GORE, 0.2, 0.2)]
    [InlineData(TraitID.CANNIBAL, 0.1, 0.1)]
    [InlineData(TraitID.BAD_HUG, 0.1, 0.1)]
    [InlineData(TraitID.JELLY_WHIP, 0.1, 0.1)]
    [InlineData(TraitID.CLEAVE, 0.1, 0.1)]
    [InlineData(TraitID.BLINK, 0.2, 0.2)]
    [InlineData(TraitID.POLAR, 0.1, 0.1)]
    [InlineData(TraitID.THIEF, 0.3, 0.3)]
    [InlineData(TraitID.FORTUNA, 0.2, 0.2)]
    [InlineData(TraitID.TURTLE_TIME, 0.1, 0.1)]
    [InlineData(TraitID.SUPERBIA, 0.2, 0.2)]
    [InlineData(TraitID.CASUS_BELLI, 0.3, 0.3)]
    [InlineData(TraitID.BLOWBACK, 0.3, 0.3, CharacterPersonality.MAGE)]
    [InlineData(TraitID.ENLIGHTENED, 0.25, 0.25)]
    [InlineData(TraitID.VITA_MACHINA, 0.3, 0.3)]
    [InlineData(TraitID.DEFLECT, 0.06, 0.25)]
    [InlineData(TraitID.HARDEN, 0.11, 0.3)]
    [InlineData(TraitID.REPURPOSE, 0.06, 0.25)]
    [InlineData(TraitID.OVERWHELM, 0.01, 0.2)]
    [InlineData(TraitID.BEFUDDLE, 0.01, 0.2, CharacterPersonality.MAGE)]
    [InlineData(TraitID.GLUTTONY, 0.0075, 0.15)]
    [InlineData(TraitID.STICKY, 0.25, 0.25)]
    public void They_fire_so_often(TraitID trait, double first, double last, CharacterPersonality foes = kind)
    {
        Meet(their_count: 2, foes: foes);
        // The level is read from this instance at each blow, so raising it is enough and the trait
        // need not be given again.
        var instance = Give<TraitImpl>(Us, trait).instance;
        var procs = Procs();
        // Levels 1 and 20 fix both ends of the scale. DEFLECT goes from 0.06 to 0.25, for example,
        // and GLUTTONY from 0.0075 to twenty times that, 0.15.
        foreach (var (level, chance) in new[] { (1, first), (20, last) })
        {
            instance.level = level;
            // For SLIME with 0.25 the rolls are 0.2505, which must do nothing, and 0.2495, which
            // must fire.
            Luck(chance + just);
            Exchange();
            Assert.DoesNotContain(trait, procs);
            Luck(chance - just);
            Exchange();
            Assert.Contains(trait, procs);
            // The collection goes on filling, and the silence expected at level 20 can only be
            // seen if it is empty again.
            procs.Clear();
            // Walks a copy, since removing changes the list. An effect left over could keep a
            // trait from firing on the same enemy again.
            foreach (var effect in Them.active_effects.ToList()) Them.RemoveEffect(effect);
            // Lets states that last a while run out; TURTLE_TIME, for one, needs eighteen seconds
            // before it can start anew.
            host.Run(20);
        }
    }

    /// <summary>
    /// Both directions are needed: some traits fire when their bearer strikes, others only when it
    /// is struck.
    /// </summary>
    private void Exchange()
    {
        Us.Attack(Them);
        Them.Attack(Us);
    }
}
