/*
 * Checks the written texts as a whole: their letters and spacing, that each enum value the game
 * names has its entry, that the placeholders match the values listed here, and that the filled
 * texts fit their labels. The tests read from WrittenTexts, which keeps a term even when it is
 * written twice. Missing builds the expected terms from enum names, and Values, ItemValues and
 * Effect work out the expected placeholders from the term alone. Trait descriptions are left out
 * of the placeholder test, as TraitTextsTests compares those with its own table.
 */
using System.Text.RegularExpressions;
using Engine;
using Vostle;

namespace Tests;

public class GameTextsTests
{
    [Fact]
    public void Every_term_is_written_once_in_letters_that_the_fonts_have()
    {
        // Selecting the keys makes a failure list the doubled terms themselves.
        Assert.Empty(WrittenTexts.ByTerm.Where(entry => entry.Count() > 1).Select(entry => entry.Key));
        Assert.All(WrittenTexts.All, entry =>
        {
            // Printable ASCII from space to tilde and the line break are allowed, so a curly
            // quote, a long dash or a tab fails.
            Assert.DoesNotContain(entry.Text, letter => letter is not '\n' and (< ' ' or > '~'));
            Assert.DoesNotContain("  ", entry.Text);
            Assert.Equal(entry.Text.Trim(), entry.Text);
            Assert.NotEmpty(entry.Text);
            // Filled replaces just the well-formed {[name]}, so a bracket that is left over
            // betrays a broken placeholder: "{[amount}" would stay as it is and fail here.
            Assert.DoesNotContain(WrittenTexts.Filled(entry.Text), letter => letter is '{' or '}' or '[' or ']');
        });
    }

    /// <summary>
    /// Collects the absent terms of all groups before asserting, so one run reports them together.
    /// A new enum member fails here until its texts are written.
    /// </summary>
    [Fact]
    public void Everything_has_its_texts()
    {
        // These descriptions may be absent: two belong to items, two to worlds. Any other
        // exception has to be added here.
        string[] without = ["CAPTURE_CHANCE_POTION_DESCRIPTION", "CRIT_CHANCE_POTION_DESCRIPTION", "REGULAR_DESCRIPTION", "TOWER_DESCRIPTION"];
        string[] missing =
        [
            .. Missing<CharacterPersonality>("{0}_NAME").Where(term => !term.Contains("_DUMMY_")),
            .. Missing<TraitID>("{0}_NAME", "{0}_DESCRIPTION"),
            .. Missing<ItemType>("{0}_NAME", "{0}_DESCRIPTION").Except(without),
            .. ((string[])["LESSER_DUMMY_NAME", "GREATER_DUMMY_NAME"]).Where(IsMissing),
            .. Missing<BuildingID>(["{0}_NAME", .. Enumerable.Range(0, BuildingInstance.max_level).Select(level => $"{{0}}_{level}")]),
            .. Missing<WorldID>("{0}_NAME", "{0}_DESCRIPTION").Except(without),
            .. Missing<TributeEffectID>("FORMATION_{0}_DESCRIPTION"),
            .. Missing<AdMilestoneEffectID>("MILESTONE_EFFECT_{0}"),
            .. Enumerable.Range(0, 20).Select(floor => $"TOWER_{floor}_DESCRIPTION").Where(IsMissing),
        ];
        Assert.Empty(missing);
    }

    [Fact]
    public void Texts_have_places_for_the_values_that_the_game_puts_in()
    {
        // A term that gives a trait's name once _DESCRIPTION is removed is skipped. The term
        // stands on both sides of the comparison so that a failure tells which text is wrong.
        Assert.All(WrittenTexts.All.Where(entry => !Enum.TryParse<TraitID>(entry.Term.Replace("_DESCRIPTION", "", StringComparison.Ordinal), out _)), entry =>
            Assert.Equal((entry.Term, Values(entry.Term)), (entry.Term, WrittenTexts.Placeholders(entry.Text))));
    }

    [Theory]
    [InlineData("^(?!GUIDE|STARTER|AETHER|TOWER)[A-Z_]+_DESCRIPTION$", 190, 4)]
    [InlineData("^STARTER_MONSTER_", 72, 5)]
    [InlineData("^TOWER_\\d", 245, 2)]
    [InlineData("^(BARRACKS|ALTAR|APOTHECARY|MERCHANT|SECRET_LAB|ALCHEMIST)_\\d$", 102, 4)]
    [InlineData("_REQUIREMENTS_", 164, 1)]
    [InlineData("_BUNDLE_DESCRIPTION$", 135, 2)]
    public void Texts_fit_their_place(string terms, int width, int lines)
    {
        var label = new Label();
        var found = WrittenTexts.All.Where(entry => Regex.IsMatch(entry.Term, terms)).ToList();
        Assert.NotEmpty(found);
        Assert.All(found, entry =>
        {
            var size = label.Measure(WrittenTexts.Filled(entry.Text), width);
            Assert.InRange(size.X, 1, width);
            // The first line takes 7 pixels and each further one 11, so four lines may reach 7 +
            // 11 * 3 = 40.
            Assert.InRange(size.Y, 7, 7 + 11 * (lines - 1));
        });
    }

    [Fact]
    public void Every_product_names_a_picture()
    {
        var icons = WrittenTexts.All.Where(entry => entry.Term.EndsWith("_ICON", StringComparison.Ordinal)).ToList();
        // The exact count has to change along with the products; it also keeps the check below
        // from passing on an empty list.
        Assert.Equal(34, icons.Count);
        Assert.All(icons, icon => Assert.NotNull(Sprites.Get("gui_atlas", icon.Text)));
    }

    /// <summary>
    /// Puts each enum name except NONE into each pattern and keeps the terms without a text: HEALER
    /// with "{0}_NAME" asks for HEALER_NAME.
    /// </summary>
    private static IEnumerable<string> Missing<T>(params string[] terms) where T : struct, Enum => Enum.GetNames<T>()
        .Where(name => name != "NONE")
        .SelectMany(name => terms.Select(term => term.Replace("{0}", name, StringComparison.Ordinal)))
        .Where(IsMissing);

    private static bool IsMissing(string term) => !WrittenTexts.ByTerm.Contains(term);

    /// <summary>
    /// Gives the expected names in ordinal order with single spaces, just as Placeholders does.
    /// Arms are tried from the top, so MILESTONE_EFFECT_GEMS must stay above its general prefix.
    /// Terms that no arm knows must have no placeholder.
    /// </summary>
    private static string Values(string term)
    {
        string item = term.Replace("_DESCRIPTION", "", StringComparison.Ordinal);
        return term switch
        {
            _ when item != term && Enum.TryParse<ItemType>(item, out _) => ItemValues(item),
            _ when term.Contains("_REQUIREMENTS_") => "REQUIREMENT",
            "OFFLINE_PROGRESS_HELP" => "num_hours",
            "AETHER_BUNDLE_BANNER_DESCRIPTION" => "boss_drop_personality",
            "PAPERS_PRIVACY_0_DESCRIPTION" or "PAPERS_HELP_2_DESCRIPTION" => "folder",
            "MILESTONE_EFFECT_GEMS" => "param_0",
            _ when term.StartsWith("MILESTONE_EFFECT_", StringComparison.Ordinal) => "param_0 param_1",
            _ when term.StartsWith("FORMATION_", StringComparison.Ordinal) => "percent_bonus",
            "GUIDE_MONSTERS_DESCRIPTION" => "colored_common colored_epic colored_legendary colored_master colored_rare",
            "GUIDE_TRAITS_DESCRIPTION" => "colored_common colored_epic colored_legendary colored_master colored_rare slots_common slots_epic slots_legendary slots_master slots_rare",
            _ => "",
        };
    }

    /// <summary>
    /// A double item marks its values a_ and b_ by position. After REVIVE, which has no value, the
    /// second half still keeps b_.
    /// </summary>
    private static string ItemValues(string item) => item.Split("_AND_") switch
    {
        ["REVIVE", var other] => Effect(other, "b_"),
        [var one, var other] => $"{Effect(one, "a_")} {Effect(other, "b_")}",
        _ when item == "MEGA_HP_POTION" => "amount dot_heal_amount duration time_between_stabs",
        _ => Effect(item, ""),
    };

    /// <summary>
    /// The order decides for names that match twice: HOLY or STUN wins over HP and leaves the
    /// duration alone.
    /// </summary>
    private static string Effect(string item, string start) => item switch
    {
        "REVIVE" or "MEGA_REVIVE" => "",
        _ when item.Contains("HOLY") || item.Contains("STUN") => start + "duration",
        _ when item.Contains("HP") || item.Contains("ATTACK_SCROLL") || item.Contains("BANISH") => start + "amount",
        _ => $"{start}amount {start}duration",
    };
}
