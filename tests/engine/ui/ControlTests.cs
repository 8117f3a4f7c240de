/*
 * Drives buttons, a slider, a drop-down and a text field with simulated pointer and keys, and
 * compares their state, callbacks and pixels. Each test places its control on a fresh Stage, sends
 * input through Host and runs frames, in which the input takes effect. Noted, a Button that logs
 * its state changes and clicks, makes the order of transitions visible where the final state alone
 * would hide it.
 */
using Engine;

namespace Tests;

public sealed class ControlTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void States_follow_pointer_switch_and_groups_and_start_afresh_when_shown_again()
    {
        var button = new Noted();
        var group = new Group();
        var image = new Image { Sprite = Stage.Sprite("picture") };
        button.Faces = new(Pressed: Stage.Sprite("font_bold_65"));
        var x = stage.Add(new SceneObject("panel") { Rectangle.Fill(), group, new SceneObject("button") { Rectangle.At(0, 0, 7, 7), image, button } });
        // Runs one frame and empties the log, so each call returns just the transitions since the
        // log was last cleared, in order.
        string States()
        {
            stage.Host.Frame();
            var all = string.Join(' ', button.States);
            button.States.Clear();
            return all;
        }

        Assert.Equal("Normal!", States());
        stage.Host.Press(Stage.At(2, 2));
        Assert.Equal("Highlighted Pressed", States());
        // The pressed face is a plain white letter box. The picture it replaces would begin with
        // red, as the check after Disabled shows.
        Assert.Equal("wwwww", stage.Shown(0, 0, 5, 1));
        stage.Host.MovePointer(Stage.At(50, 50));
        stage.Host.MovePointer(Stage.At(2, 2));
        // Both moves are handled in one frame, yet each leaves its own transition. The pointer is
        // still held, so coming back gives Pressed and not Highlighted.
        Assert.Equal("Normal Pressed", States());
        group.Interactable = false;
        Assert.Equal("Disabled", States());
        Assert.StartsWith("rrgbgrr", stage.Shown(0, 0, 7, 1));
        stage.Host.Release(Stage.At(2, 2));
        group.Interactable = true;
        // The release takes effect in the frame, after the group is on again, so the button passes
        // through Pressed before it ends as Highlighted.
        Assert.Equal("Pressed Highlighted", States());
        stage.Host.LeaveWindow();
        Assert.Equal("Normal", States());
        stage.Host.Press(Stage.At(2, 2));
        stage.Host.Frame();
        // Drops what the press has logged, so that the last check sees only the effect of
        // switching the panel off and on.
        button.States.Clear();
        x.Active = false;
        x.Active = true;
        Assert.Equal("Normal!", States());
    }

    [Fact]
    public void A_click_arrives_while_it_is_off_and_the_button_decides()
    {
        int clicks = 0;
        var button = new Noted { OnClick = () => clicks++, Interactable = false };
        stage.Add(new SceneObject("button") { Rectangle.At(0, 0, 20, 20), new Image(), button });
        stage.Host.Tap("button");
        stage.Host.Frame();
        // The click does reach Click on the disabled button, which Noted counts. Button's own
        // Click is what holds OnClick back.
        Assert.Equal((0, 1), (clicks, button.Clicks));
    }

    [Fact]
    public void Tints_fade_by_the_real_clock()
    {
        var button = new Button { Tints = new(Rgba.White, Rgba.White, Rgba.White, Rgba.Black), FadeTime = 0.2f };
        stage.Add(new SceneObject("button") { Rectangle.At(0, 0, 20, 20), new Image(), button });
        // Stops the scaled clock, so a fade that depended on it would stay white.
        Clock.Scale = 0;
        button.Interactable = false;
        stage.Host.Run(0.1f);
        // After 0.1 of 0.2 seconds the colour is between white and black, which Shown writes as
        // '?'. The second run brings the total to 0.3, past the end of the fade.
        Assert.Equal("?", stage.Shown(5, 5, 1, 1));
        stage.Host.Run(0.2f);
        Assert.Equal(".", stage.Shown(5, 5, 1, 1));
    }

    [Fact]
    public void Only_dragging_moves_a_slider()
    {
        var slider = new Slider { Fill = new("fill") { Rectangle.Fill() } };
        var changes = new List<float>();
        slider.OnChange = changes.Add;
        stage.Add(new SceneObject("slider") { Rectangle.At(10, 10, 100, 10), new Image(), slider, slider.Fill });
        slider.SetQuietly(0.5f);
        // The tap lies 90 units along a track of 100. If taps moved the slider, the value would
        // leave 0.5 and the fill would no longer be 50 wide.
        stage.Host.Tap(Stage.At(100, 15));
        stage.Host.Frame();
        Assert.Equal((0.5f, 50), (slider.Value, slider.Fill.Get<Rectangle>()!.Width));
        stage.Host.Drag(Stage.At(60, 15), Stage.At(85, 15));
        stage.Host.Frame();
        // 25 units to the right on a width of 100 raise 0.5 to 0.75. The later drag to 200 runs
        // past the track's end at 110 and is held at 1.
        Assert.Equal(0.75f, slider.Value, 3);
        // Only the last report counts, so the slider is free to report values on the way.
        Assert.Equal(0.75f, changes[^1], 3);
        stage.Host.Drag(Stage.At(60, 15), Stage.At(200, 15));
        stage.Host.Frame();
        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void A_drop_down_lies_over_all_until_something_is_chosen_or_tapped_away()
    {
        var chosen = new List<int>();
        var list = new SceneObject("list") { Rectangle.At(0, 20, 100, 60), new Column() };
        list.Active = false;
        var caption = new Label();
        var choice = new DropDown
        {
            OnChange = chosen.Add, Caption = caption, List = list,
            Row = () => new("row") { Rectangle.At(0, 0, 100, 20), new Button(), new Label() },
        };
        stage.Add(new SceneObject("choice") { Rectangle.At(50, 50, 100, 20), new Image(), choice, new SceneObject("caption") { caption }, list });
        // Lies over the area where the list opens, is added later and takes touches, so the tap on
        // a row succeeds only if the open list is raised above it.
        stage.Add(new SceneObject("below") { Rectangle.At(50, 80, 100, 100), new Image { TakesTouches = true } });
        choice.SetOptions(["one", "two", "three"]);
        Assert.Equal("one", caption.Text);
        stage.Host.Tap("choice");
        stage.Host.Run(0.1f);
        // The list opens at 50 + 20 = 70 and its rows are 20 high, so 95 falls in the second one,
        // from 90 to 110.
        stage.Host.Tap(Stage.At(60, 95));
        stage.Host.Run(0.1f);
        // A single entry also proves that SetOptions put "one" in the caption without calling
        // OnChange.
        Assert.Equal(("two", 1, false), (caption.Text, Assert.Single(chosen), choice.IsOpen));
        stage.Host.Tap("choice");
        stage.Host.Run(0.1f);
        Assert.True(choice.IsOpen);
        stage.Host.Tap(Stage.At(200, 300));
        stage.Host.Run(0.1f);
        Assert.Equal((false, 1, false), (choice.IsOpen, chosen.Count, list.Active));
    }

    [Fact]
    public void A_focused_text_field_keeps_keys_to_itself_and_shows_what_was_typed()
    {
        var label = new Label();
        string ended = "";
        var field = new TextField { Label = label, MaxLength = 8, OnEnd = text => ended = text };
        stage.Add(new SceneObject("field") { Rectangle.At(0, 0, 60, 20), new Image(), field, new SceneObject("text") { Rectangle.At(2, 2, 30, 10), label } });
        stage.Host.Type("lost");
        stage.Host.Tap("field");
        // MaxLength cuts this to "<b>code1", 8 characters with the tag counted as plain text. Left
        // puts the caret before the 1, and Backspace then removes the e.
        stage.Host.Type("<b>code123");
        stage.Host.Key(Key.Left);
        stage.Host.Key(Key.Backspace);
        stage.Host.Key(Key.S);
        stage.Host.Frame();
        Assert.Equal("<b>cod1", field.Text);
        Assert.False(Keys.Down(Key.S));
        // Seven letters of 4 with gaps of 1 need 34, more than the label's 30, so the field may
        // show only a part of its text.
        Assert.True(label.PreferredSize.X <= 30);
        stage.Host.Tap(Stage.At(200, 200));
        stage.Host.Key(Key.S);
        stage.Host.Frame();
        Assert.Equal((field.Text, true, null), (ended, Keys.Down(Key.S), TextField.Focused));
    }

    /// <summary>
    /// Logs after the base class has handled a change. A "!" marks a state taken on at once, as
    /// happens when the button is first shown or shown again.
    /// </summary>
    private sealed class Noted : Button
    {
        public readonly List<string> States = [];
        public int Clicks;

        protected override void StateChanged(ControlState state, bool instant)
        {
            base.StateChanged(state, instant);
            States.Add(state + (instant ? "!" : ""));
        }

        public override void Click(in PointerEvent e)
        {
            Clicks++;
            base.Click(e);
        }
    }
}
