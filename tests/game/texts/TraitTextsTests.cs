/*
 * Compares the placeholders in each trait's description with a hand-written table of the numbers
 * that the trait has to tell. Each row of the table holds placeholder names, a colon and the
 * traits that share them; BLEED is short for the names in the bleeding constant. The test turns
 * the rows into a dictionary from trait to sorted names, then goes through the traits of
 * TraitDefStore and sets the expected line beside the one read from WrittenTexts. A new trait
 * whose description has placeholders therefore needs an entry in the table.
 */
using Vostle;

namespace Tests;

public class TraitTextsTests
{
    // What each trait has to tell, and the traits that have just that to tell.
    private const string table = """
        damage_multi: MULTI_HITTER VENGEFUL_HUMAN VENGEFUL_BEAST VENGEFUL_DEMON VENGEFUL_UNDEAD GIANT_KILLER INTENSITY TEAM_PLAYER ARCANE_KNOWLEDGE COMBAT_BLESSING LONE_WARRIOR LONE_MAGE
        amount: MAGIC_IMMUNITY PHYSICAL_IMMUNITY STEELY HOLY_SPIRIT MUD_SHIELD STRANGE_MAGIC GREEDY FOLLOW_THROUGH PSYCHIC_SHIELD
        chance: EAGLE_EYE TAUNT STAFF_BASH RESURRECTION REPURPOSE HARDEN ENLIGHTENED BEAST_TAMER
        chance duration: DARKNESS LOBOTOMIZE BLINK MESMERIZE DISTRACTION GLUTTONY LUXURIA
        chance duration amount: SLIME SHARP_TONGUE GROWL HOWL WAIL STICKY
        damage_percent: RAGE ANCIENT_POWER RANGER SHARED_STRENGTH BLOOD_PACT
        chance cooldown: DISPELL CURE SHOCK_THERAPY LIBERALITAS LAST_SUPPER
        resist_percent: PIERCING CONNOISSEUR PIERCING_MAGICAL SOULLESS
        BLEED damage_multi: CANNIBAL BAD_HUG JELLY_WHIP
        BLEED boss_bleed_damage_percent damage_multi: BLOODTHIRSTY
        chance duration affected_class: OVERWHELM SILENCE HAMSTRING BEFUDDLE
        chance damage_percent additional_damage_percent transmission_chance duration: BURN INFERNO ETERNAL_FLAME
        avoid_chance_multi base_avoid: SNEAKY TACTICAL LITTLE_FRIEND
        BLEED: GORE SADIST REND
        chance duration damage_percent: POUND RAMPAGE HEAVY_WAVES
        chance_percent: COMBO_HITTER BIG_MEATY_CLAWS
        chance total_damage_percent duration: VENOMOUS HEMOTOXIC
        crit_damage_multi: HEAVY_HITTER LASER_SIGHT
        crit_chance_multi base_crit: FOCUS SPOTTER
        amount_percent: HORSE_ENERGY HASTE
        physical_percent magical_percent: MAGIC_ARMOR ETHEREAL
        damage_multi heal_amount: HEALER
        chance amount: THIEF
        chance max_damage_percent reduction: DEFLECT
        damage_percent max_damage_percent: WEASEL
        amount interval: HEALING_AURA
        avoid_chance_multi base_avoid tribe: ESCAPIST
        chance damage_percent heal_percent additional_damage_percent transmission_chance duration: FIRE_BATH
        BLEED boss_bleed_damage_percent threshold: DEEP_CUT
        max_damage_percent: MERCILESS
        heal_percent relative_heal_cap chance: HEALTH_STEAL
        damage_multi tribe: TRIBALISM
        damage_percent duration damage_cap_percent: KILLING_STREAK
        chance base_avoid: NIMBLE
        crit_chance_multi base_crit tribe: OPTIMIZED_SPOTTER
        damage_percent damage_cap: ADDICT
        damage_bonus: ELITIST
        damage_multi damage_increase: GLASS_CANNON
        damage_multi heal_amount tribe: OPTIMIZED_HEAL
        chance effective_boost: PREEMPTIVE_STRIKE
        damage_multi max_damage_multi chance: TRAMPLE
        chance damage_multi: BORN_AGAIN
        chance damage_percent: SAVAGE
        max_chance min_chance damage_bonus affected_tribe: DIVINE_INSPIRATION
        hp_boost: FORTITUDE
        BLEED damage_multi heal_percent: CLEAVE
        chance stupor_chance stupor_duration total_damage_percent duration: NEUROTOXIC
        damage_bonus instakill_chance affected_tribe: BUSHIDO
        heal_percent: SCAVENGER
        duration: LAST_LAUGH
        gold_percent avoid_chance base_avoid: FLIP_OUT
        chance blind_duration: MISDIRECTION
        hp_boost chance amount duration: PRIDE
        damage_multi max_damage_multi transmission_chance duration: WHIP_CRACK
        chance duration hp_cost: AUTOTOMY
        damage_percent resist_percent: UNDER_PRESSURE
        chance duration damage_multi: VOODOO
        damage_percent gold_percent: PLUNDER
        chance damage_percent hp_boost: MBF
        resistance damage_multi mesmerize_chance mesmerize_duration: POLAR
        resistance chance blowback_percent: BLOWBACK
        damage_multi max_boost: PICK_N_MIX
        chance heal_percent: AVARICE
        damage_multi expiry_multi duration chance: FORTUNA
        BLEED pact_percent: SUPERBIA
        damage_percent duration damage_cap_percent instakill_chance incoming_damage_increase: VAINGLORY
        chance resist_percent: SINE_ANIMA
        chance return_percent: CASUS_BELLI
        heal_chance res_chance: VITA_MACHINA
        crit_chance_multi base_crit damage_multi: ASCENDANT
        duration instakill_chance chance total_damage_percent: PURGE
        chance duration speed_multi cooldown: TURTLE_TIME
        shield_hp_multi stun_duration reset_duration: EXOSKELETON
        chance speed_reduction vit_percent time_between_stabs duration heal_percent: ECTOPLASM
        interval duration pact_percent: COOL_EXPLOSION
        resist_percent chance: SHIMMER
        chance duration gold_percent: ENTANGLE
        """;

    /// <summary>
    /// Stands in for the word BLEED in a row. The replacement minds the case, so
    /// boss_bleed_damage_percent in the same row stays untouched.
    /// </summary>
    private const string bleeding = "bleed_chance bleed_damage_percent bleed_duration self_damage_percent";

    /// <summary>
    /// Works in both directions: a number missing from the description fails, and so does one that
    /// the table doesn't list. A trait without a row is expected to have no placeholders at all.
    /// The walk starts from the store, so a name that stands just in the table is not looked at.
    /// </summary>
    [Fact]
    public void Descriptions_tell_the_numbers_of_their_trait_and_no_others()
    {
        // Sorting comes after BLEED is replaced, because the four names have to mix with the
        // others of the row. "BLEED damage_multi" becomes "bleed_chance bleed_damage_percent
        // bleed_duration damage_multi self_damage_percent". Names within a row may thus stand in
        // any order, but must be parted by one space, since the split of the numbers keeps empty
        // pieces. A trait that is listed twice makes ToDictionary throw, so it can't have two sets
        // of numbers.
        var told = table.Split('\n').Select(row => row.Split(':')).SelectMany(row => row[1].Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(trait => (trait, numbers: row[0].Trim().Replace("BLEED", bleeding, StringComparison.Ordinal))))
            .ToDictionary(row => row.trait, row => string.Join(' ', row.numbers.Split(' ').Order(StringComparer.Ordinal)));
        // Both sequences follow the same keys and carry the trait's name in each line, so a
        // mismatch shows which trait it is. Single demands exactly one description for each trait:
        // none or two of them throw before anything is compared.
        Assert.Equal(
            TraitDefStore.GetAll().Keys.Select(trait => $"{trait}: {told.GetValueOrDefault(trait.ToString(), "")}"),
            TraitDefStore.GetAll().Keys.Select(trait => $"{trait}: {WrittenTexts.Placeholders(WrittenTexts.ByTerm[trait + "_DESCRIPTION"].Single())}"));
    }
}
