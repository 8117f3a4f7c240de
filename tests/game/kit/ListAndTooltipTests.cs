/*
 * Checks how a list fills its empty places, and how bubbles with explanations come and go. The
 * bubble tests put a TooltipHost and a subject on the canvas, move or tap the host's pointer, and
 * let time run, since a bubble needs a while to appear and to go. Objects are placed in canvas
 * units, the pointer in screen pixels, at two pixels a unit and with y counted from the bottom.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class ListAndTooltipTests : UiFixture
{
    private sealed class Words : UIList<string, int>
    {
        protected override void InitItem(SceneObject item, string subject) => item.Name = subject;
    }

    /// <summary>
    /// Three words in five places leave two empty ones; a capacity of 2 doesn't cut off the third
    /// word.
    /// </summary>
    [Theory]
    [InlineData(5, "a b c empty empty")]
    [InlineData(2, "a b c")]
    public void A_list_is_filled_up_with_empty_places(int capacity, string expected)
    {
        int taps = 0;
        var list = new Words
        {
            item_fab = Templates.Register("item", static () => new("")), empty_slot_fab = Templates.Register("empty", static () => new("") { new QVButton() }),
            container = new("container"),
        };
        Templates.Place(new("list") { list, list.container });
        // Filling the list twice must replace the first children, not add to them. The frame after
        // each Init lets the old ones go.
        for (int i = 0; i < 2; i++)
        {
            list.Init(["a", "b", "c"], capacity, 0, null, () => taps++, null);
            host.Frame();
        }
        Assert.Equal(expected, string.Join(' ', list.container.Children.Select(static item => item.Name)));
        foreach (var empty in list.container.GetAllInChildren<QVButton>()) empty.Press();
        Assert.Equal(capacity > 3 ? 2 : 0, taps);
    }

    [Fact]
    public void Lines_break_before_the_word_that_is_too_much() =>
        Assert.Equal("Increases the damage \ndealt by fire ", Tooltip.WrapText("Increases the damage dealt by fire"));

    private static SceneObject MakeHost() => new("host") { new TooltipHost { tooltip_fab = Templates.Get("tooltip") } };

    [Fact]
    public void A_bubble_stands_beside_its_subject_until_the_pointer_leaves()
    {
        var tip = new Tooltipped();
        canvas.Add([MakeHost(), new("subject") { Rectangle.At(100, 200, 40, 20), new Image(), tip }]);
        tip.Init("Fire", HorizontalAlignment.RIGHT, VerticalAlignment.MIDDLE, default);
        for (int time = 0; time < 2; time++)
        {
            // As the sign of a trait that just fires.
            tip.Owner.Scale = new(1 + time);
            host.MovePointer(new(240, 960 - 420));
            host.Run(1);
            var bubble = canvas.Child("tooltip")!;
            // The bubble's left edge must meet the subject's right one: 100 + 40 = 140, or 160
            // when doubled around its centre at 120. Adding 135, half the canvas's width, turns a
            // place counted from the middle into one counted from the left.
            Assert.Equal(140 + 20 * time, bubble.Get<Rectangle>()!.Min.X + bubble.X + 135, 1f);
            Assert.Equal((1, 1), (bubble.ScaleX, bubble.Get<Group>()!.Alpha));
            host.MovePointer(default);
            host.Run(1);
            Assert.Null(canvas.Child("tooltip"));
        }
        tip.Owner.Scale = Vector2.One;
        host.MovePointer(new(240, 960 - 420));
        Assert.True(host.RunUntil(() => tip.IsShown, 1));
        host.MovePointer(default);
        // The pointer left just as the bubble was reported shown: 0.1 seconds later it still
        // exists, but can't be seen.
        host.Run(0.1f);
        Assert.Equal(0, canvas.Child("tooltip")!.Get<Group>()!.Alpha);
        host.Run(1);
        host.MovePointer(new(240, 960 - 420));
        host.Run(1);
        Assert.True(tip.IsShown);
        // The card spans 80 to 170 by 180 to 240 and so covers the subject; the bubble goes
        // although the pointer hasn't moved.
        canvas.Add([new("card") { Rectangle.At(80, 180, 90, 60), new Image { TakesTouches = true } }]);
        host.Run(0.5f);
        Assert.False(tip.IsShown);
        Objects.DestroyNow(canvas.Child("card")!);
        host.MovePointer(default);
        host.MovePointer(new(240, 960 - 420));
        host.Run(1);
        Assert.True(tip.IsShown);
        // The subject now begins at 190, while the pointer rests at 120.
        tip.Owner.Get<Rectangle>()!.Anchored += new Vector2(90, 0);
        host.Run(1);
        Assert.False(tip.IsShown, "the subject was dragged away");
    }

    [Fact]
    public void Nothing_is_said_about_what_has_been_covered_meanwhile()
    {
        var tip = Tooltipped.Saying("Fire");
        canvas.Add([new("host") { new TooltipHost { tooltip_fab = Templates.Get("tooltip") } }, new("subject") { Rectangle.At(100, 200, 40, 20), new Image(), tip }]);
        host.MovePointer(Ui.Centre(tip.Owner));
        host.Run(0.1f);
        // The card comes after 0.1 seconds, before the bubble is shown, and must keep it from
        // appearing.
        canvas.Add([new("card") { Rectangle.At(80, 180, 90, 60), new Image { TakesTouches = true } }]);
        Assert.False(host.RunUntil(() => tip.IsShown, 1));
    }

    [Fact]
    public void What_lies_on_a_button_explains_itself_to_a_resting_mouse_and_leaves_it_every_press()
    {
        int presses = 0;
        var (button, tip) = (new QVButton(), new MouseTip());
        button.OnClick += () => presses++;
        var icon = new SceneObject("icon") { Rectangle.At(10, 5, 10, 10), new Image(), tip };
        canvas.Add([MakeHost(), new("button") { Rectangle.At(100, 200, 40, 20), new Image(), button, icon }]);
        tip.Init("Fire");
        // The button is highlighted and pressed through the icon by both pointers, but only the
        // mouse gets the explanation.
        foreach (int pointer in (int[])[Input.Mouse, 0])
        {
            host.Pointer = pointer;
            host.MovePointer(Ui.Centre(icon));
            host.Run(1);
            Assert.Equal((pointer == Input.Mouse, ControlState.Highlighted), (tip.IsShown, button.State));
            host.Press(Ui.Centre(icon));
            host.Run(1);
            host.Release(Ui.Centre(icon));
            host.MovePointer(default);
            host.Run(0.5f);
            Assert.Equal((false, ControlState.Normal), (tip.IsShown, button.State));
        }
        Assert.Equal(2, presses);
    }

    [Fact]
    public void A_tap_shows_a_bubble_that_stays_to_be_read_until_the_next_touch()
    {
        var tip = new TappedTip();
        canvas.Add([MakeHost(), new("subject") { Rectangle.At(100, 200, 40, 20), new Image(), tip }]);
        tip.Init("Fire");
        host.Pointer = 0;
        for (int time = 0; time < 2; time++)
        {
            host.Tap(tip.Owner);
            host.Run(3);
            Assert.True(tip.IsShown);
            // The first bubble is sent away by a tap elsewhere. The second is left alone, still
            // stands after 3 seconds and is gone by itself after 7.
            if (time == 0) host.Tap(new System.Numerics.Vector2(5, 5));
            host.Run(time == 0 ? 0.5f : 4);
            Assert.Equal((false, null), (tip.IsShown, canvas.Child("tooltip")));
        }
    }
}
