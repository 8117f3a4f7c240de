/*
 * Builds a slider, a toggle, a button, a text field and a choice under one group, then works them
 * with simulated touches and keys. Their callbacks write into the one label on top, which
 * therefore shows the latest change. The steps build on each other: the waits after them expect
 * the values that the controls have when the page is new.
 */
using Engine;

namespace Vostle;

/// <summary>Everything that can be set by touch; the line above tells what was heard.</summary>
public sealed class ControlsBench : SceneTest
{
    private static readonly StateTints tints = new(Rgba.White, Rgba.Hex(0xffe9a8), Rgba.Hex(0xe79a2b), Rgba.Hex(0x666666));

    public override void Open()
    {
        var page = BenchPage.Open();
        var all = new Group();
        var heard = Text.Body("Nothing yet");
        page.Add(Plates.Note(heard).At(6, 6, 258, 18));

        SceneObject fill = Skin.Fill(Rgba.Hex(0xe79a2b)).Fill(1, 1, 1, 1, "fill");
        var handle = new SceneObject("handle") { new Rectangle { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), SizeOffset = new(10, 14) }, Icon.Gold };
        var slider = new Slider { Fill = fill, Handle = handle, OnChange = value => heard.Text = $"The slider is at {100 * value:0}%" };
        var mark = Icon.Of("check").In(0, 0, 25, 25, "mark");
        var toggle = new Toggle { Mark = mark, OnChange = is_on => heard.Text = is_on ? "Ticked" : "Not ticked" };
        toggle.SetQuietly(false);
        var button = new Button { Tints = tints, FadeTime = 0.2f, OnClick = () => heard.Text = "Clicked" };
        var (choice, field) = (Fields.Choice(120), Fields.Typed("Write here"));
        choice.SetOptions(["Forest", "City", "Swamp"]);
        // The value is an index into Options: 1 gives "City".
        choice.OnChange = value => heard.Text = $"{choice.Options[value]} was chosen";
        field.OnEnd = text => heard.Text = $"\"{text}\" was written";

        page.Add(new SceneObject("controls")
        {
            Rectangle.At(6, 34, 258, 200), all,
            new SceneObject("slider") { Rectangle.At(0, 0, 258, 14), Skin.Hollow(), slider, fill, handle },
            new SceneObject("toggle") { Rectangle.At(0, 24, 25, 25), Skin.Well(), toggle, mark },
            new SceneObject("button") { Rectangle.At(40, 24, 80, 25), Skin.Row(), button, Text.Body("Tinted", Align.Centre).Fill(name: "text") },
            field.At(0, 60, 258, 22), choice.At(0, 92, 120, 22),
        });

        // The drag covers 129 units, half of the slider's width of 258, hence the 0.5 awaited
        // next. Its height of 41 is the slider's middle: 34 for the group plus half of 14.
        Step("drag", static () => Host.Current!.Drag(BenchPage.Point(20, 41), BenchPage.Point(149, 41)));
        Until("it is half full", () => MathF.Abs(slider.Value - 0.5f) < 0.01f, 1);
        // A tap turns the toggle over, so this ends in a tick only because it was set to false
        // above.
        Step("tick", () => Host.Current!.Tap(toggle.Owner));
        Until("it is ticked", () => toggle.IsOn, 1);
        Step("write", () =>
        {
            field.Focus();
            Host.Current!.Type("Toad");
            // Enter ends the writing. The next wait wants both the text and the loss of focus, so
            // a field that keeps the focus doesn't pass.
            Host.Current.Key(Key.Enter);
        });
        Until("it is written", () => field.Text == "Toad" && TextField.Focused == null, 1);
        Step("open", () => Host.Current!.Tap(choice.Owner));
        Until("it is open", () => choice.IsOpen, 1);
        // Switches the group and not the button. The check after it shows that the button takes
        // its state from the group on its parent; a second run of this step turns all on again.
        Step("all off", () => all.Interactable = !all.Interactable);
        Check("the button is off", () => button.State == ControlState.Disabled);
    }
}
