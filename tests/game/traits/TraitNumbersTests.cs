/*
 * Pins the numbers in trait descriptions and checks that texts, numbers and icons match. A trait's
 * helper turns an instance and its owner into named parameters, and the localized text has a
 * placeholder for each of them. One test compares the values with fixed rows, another walks
 * through all definitions and compares parameter names with placeholders in both directions.
 */
using Vostle;

namespace Tests;

public sealed class TraitNumbersTests : ProfileFixture
{
    /// <summary>
    /// The test framework builds a new instance for each case, so the preparation runs before every
    /// row.
    /// </summary>
    public TraitNumbersTests() => Game.Prepare();

    /// <summary>
    /// Each row holds the values in the order in which the helper yields them, joined by blanks. A
    /// helper that gains, drops or swaps a parameter, or formats one differently, breaks its row.
    /// For example, FIRE_BATH must yield six values, with the bare 3 last.
    /// </summary>
    [Theory]
    [InlineData(TraitID.CLEAVE, -1, "10% 8% 8% 20% 10 50% 25%")]
    [InlineData(TraitID.FIRE_BATH, -1, "20% 40% 10% 120% 5% 3")]
    [InlineData(TraitID.COOL_EXPLOSION, -1, "10 2 25%")]
    [InlineData(TraitID.GLUTTONY, 1, "0.75% 4s")]
    [InlineData(TraitID.CURE, 20, "40% 2")]
    [InlineData(TraitID.GIANT_KILLER, 1, "+400%")]
    [InlineData(TraitID.GLASS_CANNON, 1, "+101% 91%")]
    [InlineData(TraitID.TACTICAL, 20, "+10% 5%")]
    [InlineData(TraitID.TAUNT, 1, "11%")]
    [InlineData(TraitID.TEAM_PLAYER, 20, "+100%")]
    [InlineData(TraitID.FORTITUDE, 20, "30%")]
    [InlineData(TraitID.FOCUS, 1, "+0.50% 5%")]
    [InlineData(TraitID.COMBAT_BLESSING, 20, "+160%")]
    [InlineData(TraitID.CONNOISSEUR, 1, "22%")]
    [InlineData(TraitID.TRAMPLE, -1, "200% 1,600% 40%")]
    [InlineData(TraitID.FOLLOW_THROUGH, -1, "70%")]
    [InlineData(TraitID.THIEF, -1, "30% 25%")]
    [InlineData(TraitID.FORTUNA, -1, "200% 40% 5 20%")]
    [InlineData(TraitID.COMBO_HITTER, 20, "30%")]
    [InlineData(TraitID.EXOSKELETON, -1, "300% 3 10")]
    [InlineData(TraitID.CASUS_BELLI, -1, "30% 100%")]
    [InlineData(TraitID.FLIP_OUT, -1, "25% +15% 5%")]
    [InlineData(TraitID.DARKNESS, 1, "6% 3")]
    [InlineData(TraitID.SLIME, 1, "25% 12% 3")]
    [InlineData(TraitID.SHARP_TONGUE, 20, "25% 75% 4")]
    [InlineData(TraitID.HAMSTRING, 20, "25% 3 warriors")]
    [InlineData(TraitID.VOODOO, 1, "20% 3 20%")]
    [InlineData(TraitID.AUTOTOMY, 1, "20% 3 30%")]
    [InlineData(TraitID.HOWL, 1, "20% 50% 4")]
    [InlineData(TraitID.PRIDE, 1, "10% 10% 50% 4")]
    [InlineData(TraitID.ECTOPLASM, 1, "20% 50% 3% 0.25 3 5%")]
    [InlineData(TraitID.VENOMOUS, 1, "20% 208% 4")]
    [InlineData(TraitID.HEMOTOXIC, 1, "20% 800% 4")]
    [InlineData(TraitID.BURN, 20, "20% 60% 180% 10% 3")]
    [InlineData(TraitID.INFERNO, 1, "20% 40% 120% 5% 3")]
    [InlineData(TraitID.PURGE, 1, "2 33% 20% 800%")]
    [InlineData(TraitID.HEALTH_STEAL, 1, "5.50% 30% 25%")]
    [InlineData(TraitID.DIVINE_INSPIRATION, 1, "15% 1% +35% BEAST")]
    [InlineData(TraitID.BUSHIDO, 1, "+55% 10% BEAST")]
    [InlineData(TraitID.PREEMPTIVE_STRIKE, 20, "20% 25%")]
    [InlineData(TraitID.BORN_AGAIN, 20, "20% +100%")]
    [InlineData(TraitID.ASCENDANT, -1, "+50% 5% 200%")]
    [InlineData(TraitID.VAINGLORY, -1, "20% 10 +400% 15% 100%")]
    [InlineData(TraitID.KILLING_STREAK, 20, "11% 30 +300%")]
    [InlineData(TraitID.ADDICT, 20, "45% +400%")]
    [InlineData(TraitID.UNDER_PRESSURE, -1, "-1% +1%")]
    [InlineData(TraitID.LAST_LAUGH, -1, "3")]
    [InlineData(TraitID.SUPERBIA, -1, "20% 8% 8% 20% 10 33%")]
    [InlineData(TraitID.DEEP_CUT, -1, "25% 10% 8% 5% 60 50%")]
    [InlineData(TraitID.BLOODTHIRSTY, -1, "20% 12% 8% 20% 10 70%")]
    [InlineData(TraitID.NIMBLE, -1, "+20% 5%")]
    [InlineData(TraitID.BEFUDDLE, 1, "1% 3s mages")]
    [InlineData(TraitID.NEUROTOXIC, -1, "20% 20% 3 800% 4")]
    [InlineData(TraitID.POLAR, -1, "25% +150% 10% 2")]
    [InlineData(TraitID.WEASEL, 1, "5% 60%")]
    [InlineData(TraitID.BLOWBACK, -1, "100% 30% 40%")]
    [InlineData(TraitID.WHIP_CRACK, -1, "200% 1,600% 50% 1")]
    [InlineData(TraitID.TURTLE_TIME, -1, "10% 8 +100% 10")]
    public void A_description_tells_the_numbers_of_the_level(TraitID trait, int level, string numbers)
    {
        var instance = new TraitInstance(TraitDefStore.Get(trait), level);
        var owner = Give(CharacterPersonality.BAT);
        Assert.Equal(numbers, string.Join(' ', TraitInstanceHelpers.helpers[trait].GetDescriptionParams(instance, owner).Values));
        // The same instance and owner go into the finished text, so that both results can be
        // compared.
        string text = instance.GetLocalizedDescription(owner);
        Assert.DoesNotContain("{", text);
        // Values of two words are split as well: "3 warriors" is looked for as "3" and as
        // "warriors". The order is settled by the comparison above, while this one asks whether
        // each piece occurs somewhere in the text.
        Assert.All(numbers.Split(' '), number => Assert.Contains(number, text));
    }

    /// <summary>A number that no text shows is as wrong as a gap in a text. Bosses are named only where they bleed otherwise.</summary>
    [Fact]
    public void Texts_and_numbers_fit_together()
    {
        var owner = Give(CharacterPersonality.BAT);
        // Faults are gathered instead of asserted one by one, so a single run names all traits
        // that need work.
        var faults = new List<string>();
        foreach (var (trait, def) in TraitDefStore.GetAll())
        {
            var instance = new TraitInstance(def, 7);
            // This is the raw text with its placeholders still in it, unlike the filled one
            // further down.
            string text = Engine.Texts.Get(trait + "_DESCRIPTION");
            // A trait without a helper has no parameters, and an empty set then passes the
            // comparison of keys.
            var parms = TraitInstanceHelpers.helpers.GetValueOrDefault(trait)?.GetDescriptionParams(instance, owner) ?? [];
            // The bleeding of bosses must be shown just when its value differs from the ordinary
            // one. With 8% for both, a text that names it is a fault. A helper that yields the
            // boss key must also yield bleed_damage_percent, or the lookup throws.
            bool IsTold(string key) => key != "boss_bleed_damage_percent" || !parms[key].Equals(parms["bleed_damage_percent"]);
            // The doubled braces stand for single ones, so the key "chance" is searched as
            // {[chance]}. A key is a fault when being shown and having to be shown disagree, and
            // the message tells which way round.
            faults.AddRange(parms.Keys.Where(key => text.Contains($"{{[{key}]}}") != IsTold(key)).Select(key => $"{trait} {(IsTold(key) ? "doesn't show" : "needn't show")} {key}"));
            // A brace left over is a placeholder for which no parameter exists, the one mismatch
            // that a walk over the parameter keys can't find.
            if (instance.GetLocalizedDescription(owner) is var filled && (filled == "" || filled.Contains('{'))) faults.Add($"{trait}: {filled}");
        }
        Assert.Empty(faults);
    }

    /// <summary>
    /// A missing icon yields null, and one found under another name yields that name. Both differ
    /// from the expected name.
    /// </summary>
    [Fact]
    public void Every_trait_has_its_own_icon() =>
        Assert.All(TraitDefStore.GetAll().Keys, trait => Assert.Equal(TraitHelpers.GetIconName(trait), TraitHelpers.GetIcon(trait)?.Name));
}
