/*
 * Registers two developer screens: the cheat panel and the page that stands in for an ad.
 * BuildCheats makes a CheatsInterface with its buttons, then Place lays them out in rows on the
 * panel. A new button needs a field and an action in CheatsInterface, its creation in BuildCheats
 * and a place in a row.
 */
using Engine;

namespace Vostle;

/// <summary>Nothing of the game opens these, only the bench does.</summary>
[Content]
public static class DevToolsTemplates
{
    private const int left = 10, width = 234, gap = 3, line = 25;

    public static void Register()
    {
        Templates.Register("cheats", BuildCheats);
        Templates.Register("test_ad", static () =>
        {
            // Made first, since the TestAd component and the page need the same button.
            var back = Buttons.Back();
            return new("")
            {
                Rectangle.Fill(), new Image { Color = Tone.Outline, TakesTouches = true }, new TestAd { back_button = back },
                new SceneObject("page")
                {
                    Rectangle.Middle(PlayInterface.width, PlayInterface.height),
                    Text.Title("An ad would be here", Align.Centre).At(0, 200, 270, 12, "text"), back.At(14, 14, 26, 23),
                },
            };
        });
    }

    private static SceneObject BuildCheats()
    {
        var cheats = new CheatsInterface
        {
            ten_million_gold_button = Buttons.Go("10M", Icon.Gold), one_billion_gold_button = Buttons.Go("1B", Icon.Gold),
            ten_gems_button = Buttons.Go("10", Icon.Gems), hundred_gems_button = Buttons.Go("100", Icon.Gems),
            common_button = Buttons.Gamble("Comm"), rare_button = Buttons.Gamble("Rare"), epic_button = Buttons.Gamble("Epic"),
            legendary_button = Buttons.Gamble("Leg"), master_button = Buttons.Gamble("Mast"),
            forest_button = Buttons.Tool("Forest"), city_button = Buttons.Tool("City"),
            swamp_button = Buttons.Tool("Swamp"), underworld_button = Buttons.Tool("Under"),
            teleport_ten_maps_button = Buttons.Tool("+10 maps"), teleport_poi_button = Buttons.Tool("Next outpost"),
            one_hour_button = Buttons.Door("+1 hour"), twelve_hours_button = Buttons.Door("+12 hours"),
        };
        var panel = Plates.Dialog(Ribbon.Heading("Workshop")).At(8, 212, 254, 164);
        Place(panel, 0, cheats.ten_million_gold_button, cheats.one_billion_gold_button, cheats.ten_gems_button, cheats.hundred_gems_button);
        Place(panel, 1, cheats.common_button, cheats.rare_button, cheats.epic_button, cheats.legendary_button, cheats.master_button);
        Place(panel, 2, cheats.forest_button, cheats.city_button, cheats.swamp_button, cheats.underworld_button);
        Place(panel, 3, cheats.teleport_ten_maps_button, cheats.teleport_poi_button);
        Place(panel, 4, cheats.one_hour_button, cheats.twelve_hours_button);
        // An unseen field for taps over the heading, centred since 77 + 100 + 77 = 254; the clear
        // image is there to catch the touches for MagicButton.
        panel.Add(new SceneObject("magic") { Rectangle.At(77, -8, 100, 20), new Image { Color = Rgba.Clear, TakesTouches = true }, new MagicButton() });
        return new("") { Rectangle.Fill(), cheats, panel };
    }

    private static void Place(SceneObject panel, int row, params ReadOnlySpan<QVButton> buttons)
    {
        // Shares the row among its buttons, with a gap between them but none after the last. Four
        // buttons give 237 / 4 = 59, less 3 is 56; whole numbers leave 1 unit of the 234 unused.
        // An empty row would divide by zero.
        int each = (width + gap) / buttons.Length - gap;
        // Rows lie 28 apart: row 4 starts at 20 + 4 * 28 = 132 and ends at 157, inside the panel's
        // 164. A sixth row would not fit.
        for (int i = 0; i < buttons.Length; i++) panel.Add(buttons[i].At(left + i * (each + gap), 20 + row * (line + gap), each, line, $"button_{row}_{i}"));
    }
}
