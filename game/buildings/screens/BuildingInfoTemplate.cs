/*
 * Builds the panel with all levels of a building and the row for a single level, whose script is
 * BuildingLevelDescription. The panel gets the row as a template, and BuildingInfo copies and
 * fills it once per level.
 */
using Engine;

namespace Vostle;

[Content]
public static class BuildingInfoTemplate
{
    /// <summary>
    /// A row is split into 42 for the level's number, 190 for the text and the remaining 14 for the
    /// tick.
    /// </summary>
    private const int width = 246, text_width = 190;

    public static void Register()
    {
        Templates.Register("building_info", Build);
        Templates.Register("building_level_description", Line);
    }

    private static SceneObject Build()
    {
        var (heading, close, lines, card) = (Text.Title(), Buttons.Tool(Icon.Close), Lists.Down(0), Skin.Card());
        // The buildings below it must not be pressed through it.
        card.TakesTouches = true;
        // The group starts fully transparent, so whoever makes the panel has to fade it in, as
        // OpenInfo does.
        return new("")
        {
            Rectangle.At(9, 199, 252, 190), card, new Group { Alpha = 0 },
            new BuildingInfo
            {
                level_list_heading = heading, level_list_container = lines.Content!, cancel_info_button = close,
                building_level_description_fab = Templates.Get("building_level_description"),
            },
            heading.At(8, 7, 200, 8), close.At(231, 3, 18, 18).With(Reach.Beyond(3)), lines.At(3, 23, width, 164, "list"),
        };
    }

    private static SceneObject Line()
    {
        var (level, text, back) = (Text.Body(), Text.Lines(), new Image());
        var (tick, ring) = (Icon.Of("check").In(232, 2, 12, 11, "tick"), Skin.GoldRing().Fill(name: "next"));
        var line = TextRow.Make(back, width, 42, width - 42 - text_width, 0, TextRow.Lines(text, text_width, "text"));
        line.Get<TextRow>()!.Insets = new(42, 4, width - 42 - text_width, 4);
        line.Add(new BuildingLevelDescription { level = level, text = text, back = back, tick = tick, ring = ring });
        foreach (var beside in (SceneObject[])[level.At(5, 4, 36, 8), tick, ring])
        {
            // These three keep their own places. In the layout they would be lined up with the
            // text, which alone should decide the row's height.
            beside.Get<Rectangle>()!.InLayout = false;
            line.Add(beside);
        }
        return line;
    }
}

/// <summary>One level and what it brings.</summary>
public sealed class BuildingLevelDescription : Component
{
    private static readonly Rgba later = Rgba.Hex(0xbdb4ae);

    public Label level;
    public Label text;
    public Image back;
    public SceneObject tick;
    public SceneObject ring;

    /// <summary>
    /// A row that is next has the pale colours of later ones and differs only by its ring.
    /// </summary>
    public void Init(int number, string description, bool is_reached, bool is_next)
    {
        (level.Text, text.Text) = ($"LVL {number}", description);
        (level.Color, text.Color) = is_reached ? (Tone.Bright, Tone.Main) : (later, later);
        // Odd levels are dark, so neighbouring rows stand apart.
        back.Color = number % 2 == 1 ? Tone.RowDark : Tone.Row;
        (tick.Active, ring.Active) = (is_reached, is_next);
    }
}
