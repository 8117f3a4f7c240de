/*
 * Builds the slip of paper that Meanwhile fills and fades. The component sits beside the paper,
 * not on it, because the paper starts inactive and is switched on by Meanwhile.Write.
 */
using Engine;

namespace Vostle;

/// <summary>Above the team's heads, and at home over the roof, left of the signs.</summary>
[Content]
public static class MeanwhileTemplate
{
    /// <summary>
    /// Monsters beyond this number are only counted: of five that joined, two are pictured and the
    /// label says "+3".
    /// </summary>
    private const int most_portraits = 2, portrait_width = 28, portrait_height = 28;

    public static void Register() => Templates.Register("hud/upper/meanwhile", static () =>
    {
        var (time, gold, maps, outpost, boss, more) = (Write(), Write(), Write(), Write(), Write(), Text.Count());
        // The list is made at once, since the loop below and Meanwhile must get the very same
        // portraits.
        var portraits = Enumerable.Range(0, most_portraits).Select(static _ => new CharacterPortrait { image = new() }).ToList();
        var joined = new SceneObject("joined") { new Rectangle { Fit = Fit.Both }, new Row { Spacing = 1, Align = Align.Left } };
        foreach (var portrait in portraits)
        {
            var window = MonsterWindow.Make(portrait.image).Sized(portrait_width, portrait_height, "window");
            window.Add(portrait);
            joined.Add(window);
        }
        // All look to the right.
        more.Align = Align.BottomLeft;
        // Comes after the loop, as a portrait has no owner before it is added to its window.
        portraits[^1].Owner.Add(more.Fill(3, 2, 2, 2));

        var group = new Group { Alpha = 0, TakesTouches = false };
        var paper = new SceneObject("paper", active: false)
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Fit = Fit.Both }, Skin.Paper(), group,
            new Column { Spacing = 1, Insets = new(7, 4, 7, 5) },
            time.Free("time"), Entry(Icon.Gold, gold), Entry(Icon.Of("star"), maps), Entry(Icon.Of("outpost"), outpost), Entry(Icon.Of("boss"), boss), joined,
        };
        return new("")
        {
            Rectangle.At(3, 22, 102, 80),
            new Meanwhile
            {
                paper = group, time_text = time, gold_text = gold, maps_text = maps, outpost_text = outpost, boss_text = boss, more_text = more, joined_row = joined, portraits = portraits,
            },
            paper,
        };
    });

    /// <summary>
    /// Makes a label that stays on one line. All but the time and the count go into an Entry of
    /// their own, because Meanwhile.Put hides a label by switching off its parent, and the icon
    /// must go with it.
    /// </summary>
    private static Label Write()
    {
        var label = Text.OnPaper();
        label.Wraps = false;
        return label;
    }

    /// <summary>The texts stand below each other, however wide their icons are.</summary>
    private static SceneObject Entry(Image icon, Label text) => new("entry")
    {
        new Rectangle { Fit = Fit.Both }, new Row { Spacing = 3, Align = Align.Left },
        new SceneObject("sign") { Rectangle.At(0, 0, 10, 10), icon.In(0, 0, 10, 10, "icon") }, text.Free("text"),
    };
}
