/*
 * Sets up six layouts with three children each, and below them a row under a Group, then changes
 * both by steps. Grow adds the children, at the start as well as later, so the steps show how a
 * layout follows its content.
 */
using Engine;

namespace Vostle;

/// <summary>Rows, columns and grids with growing and shrinking content, and what a group does to all below it.</summary>
public sealed class LayoutsBench : SceneTest
{
    public override void Open()
    {
        var page = BenchPage.Open();
        LayoutGroup[] layouts =
        [
            new Row { Spacing = 2 }, new Row { Spacing = 2, Align = Align.Centre }, new Row { Spacing = 2, Align = Align.BottomRight },
            new Grid { Gaps = new(2) }, new Grid { Gaps = new(2), Align = Align.Centre }, new Column { Spacing = 2, Align = Align.Top },
        ];
        for (int i = 0; i < layouts.Length; i++)
        {
            var place = new SceneObject("layout") { Rectangle.At(6 + i % 3 * 88, 6 + i / 3 * 106, 82, 100), Skin.Hollow(), layouts[i] };
            layouts[i].Insets = new(4);
            for (int child = 0; child < 3; child++) Grow(place);
            page.Add(place);
        }
        var group = new Group();
        page.Add(new SceneObject("group")
        {
            Rectangle.At(6, 222, 258, 30), group, new Row { Spacing = 4 }, Buttons.Go("In a group").Sized(100, 24), Icon.Gems.Free(),
        });

        Step("one more", () => Array.ForEach(layouts, static layout => Grow(layout.Owner)));
        // The three children before it are 14, 19 and 24 wide, 57 together, so a fourth one set
        // after them lies well past 40.
        Until("it has its place", () => layouts[0].Owner.Children[^1].X > 40, 1);
        Step("one less", () => Array.ForEach(layouts, static layout => Objects.Destroy(layout.Owner.Children[^1])));
        // Goes to and fro between 1 and 0.3; the wait below allows a little over 0.3.
        Step("fade", () => group.Fade(group.Alpha < 1 ? 1 : 0.3f, 0.4f));
        Until("it is faint", () => group.Alpha < 0.31f, 1);
        Step("switch off", () => group.Interactable = !group.Interactable);
    }

    private static void Grow(SceneObject layout)
    {
        // Read before the child is added, so the size follows from the count alone: the first is
        // 14 by 12, the second 19 by 19, the third 24 by 17.
        int number = layout.Children.Count;
        layout.Add(Skin.Row().Sized(14 + number * 5 % 12, 12 + number * 7 % 9, "child"));
    }
}
