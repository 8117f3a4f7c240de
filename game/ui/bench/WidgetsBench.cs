/*
 * Lays out the kit's counters, tabs, bars, switches, notes and a dialog with a scrolling list on
 * one page, with fixed texts and numbers. All of it is built in one go in Open, and the checks of
 * pixels and texts come last, when everything is in place.
 */
using Engine;

namespace Vostle;

/// <summary>One of everything from the kit.</summary>
public sealed class WidgetsBench : ScreenBench
{
    public override void Open()
    {
        var page = BenchPage.Open();
        Label gold = Text.Body("48,213,950", Align.TopRight);
        page.Add(Plates.Counter(Icon.Gold, gold).At(4, 4, 106, 14));

        var (tab, other, locked) = (Buttons.Tab("Active"), Buttons.Tab("Other"), Buttons.Tab(Icon.Lock));
        page.Add([tab.At(6, 24, 50, 17), other.At(57, 24, 50, 17), locked.At(108, 24, 26, 17)]);
        tab.Interactable = false;

        ProgressBar[] bars = [Bars.Gold(), Bars.Green(), Bars.Health(), Bars.Green(Text.Thin()), Bars.Gold(Text.Thin())];
        // Goes with bars by index, so both arrays must keep the same length and order.
        int[] heights = [8, 8, 5, 14, 14];
        // The bars stand 16 units apart, from 24 down to 88, and their progress falls from 0.9
        // over 0.7, 0.5 and 0.3 to 0.1. The fourth is the one that shows a percentage.
        for (int i = 0; i < bars.Length; i++)
        {
            page.Add(bars[i].At(140, 24 + 16 * i, 100, heights[i]));
            (bars[i].max_value, bars[i].label_type) = (250, i == 3 ? LabelType.PERCENT : LabelType.FRACTION);
            bars[i].SetProgress(0.9f - 0.2f * i);
        }
        page.Add(Ribbon.Heading("Daily quests").At(16, 50, 118, 17));
        page.Add([Switches.Switch().At(6, 76, 28, 14), Switches.CheckBox().At(40, 72, 25, 25)]);
        page.Add(Plates.Note(Text.Lines("Monsters at home heal by themselves.")).At(6, 108, 258, 18));

        var close = Buttons.Stop(Icon.Close);
        var list = Lists.Down();
        // Nine rows of 44 units make at least 396, more than the list's height of 220, so it has
        // something to scroll.
        for (int i = 0; i < 9; i++)
        {
            var (reward, claim) = (Text.Ringed("15"), Buttons.Go(Icon.Gems, "15"));
            var progress = (i < 2 ? Bars.Green(Text.Thin()) : Bars.Gold(Text.Thin()));
            progress.max_value = 250;
            // The first two quests are full and get a button to claim; the others show 1 / i, from
            // 0.5 for the third down to 0.125 for the ninth. The condition also keeps i = 0 out of
            // the division.
            progress.SetProgress(i < 2 ? 1 : 1f / i);
            list.Content!.Add(new SceneObject("quest")
            {
                Rectangle.At(0, 0, 222, 44), Skin.Row(),
                Plates.Slot(Icon.Of("stalemate")).At(5, 8, 28, 28),
                Text.Body("Defeat 250 monsters").At(39, 7, 110, 8), progress.At(39, 21, 106, 14),
                i < 2 ? claim.At(153, 10, 62, 25) : Line.Of(Icon.Gems, reward).At(153, 10, 62, 25),
            });
        }
        page.Add(Plates.Dialog(Ribbon.Heading("Daily quests"), close).At(13, 140, 244, 300)
            .With(list.At(11, 30, 222, 220), Buttons.Main("Collect all").At(57, 259, 130, 28)));
        CheckPixels();
        CheckTexts();
    }
}
