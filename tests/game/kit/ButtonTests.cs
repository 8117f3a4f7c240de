/*
 * Checks how the kit's buttons count presses, dim their contents and ask before they act, and when
 * a toggle reports a change. Place hooks a button to the shared counter, names it for Tap and runs
 * a frame so that it is laid out. Tests then press through the host's pointer or the button's own
 * Press and compare the counter.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class ButtonTests : UiFixture
{
    private int clicks;

    private T Place<T>(T button) where T : QVButton
    {
        button.OnClick += () => clicks++;
        canvas.Add(button.At(10, 10, 60, 30, "button"));
        host.Frame();
        return button;
    }

    private void Tap()
    {
        host.Tap("button");
        host.Frame();
    }

    [Theory]
    [InlineData(true, false, PointerButton.Primary, 1)]
    [InlineData(false, false, PointerButton.Primary, 0)]
    [InlineData(false, true, PointerButton.Primary, 1)]
    [InlineData(true, false, PointerButton.Secondary, 0)]
    public void Only_the_first_button_of_the_mouse_presses_what_can_be_pressed(bool is_on, bool explains, PointerButton pressed, int expected)
    {
        var button = Place(Buttons.Go("Level"));
        (button.Interactable, button.is_half_interactible) = (is_on, explains);
        // The centre is (40, 25) in canvas units, from 10 + 60 / 2 and 10 + 30 / 2. The root
        // doubles that to (80, 50) pixels, and the screen counts from its bottom, hence 960 - 50.
        var middle = new System.Numerics.Vector2(80, 960 - 50);
        host.Press(middle, pressed);
        host.Release(middle, pressed);
        host.Frame();
        Assert.Equal(expected, clicks);
        button.Press();
        // Press goes past the pointer: the last row rises from 0 to 1, the second stays at 0.
        Assert.Equal(expected + (is_on || explains ? 1 : 0), clicks);
    }

    [Fact]
    public void What_is_on_it_is_dimmed_once()
    {
        var icon = new Image { Color = new(0.6f, 0.3f, 0.9f, 0.5f) };
        var hidden = new Image { Color = icon.Color };
        var button = Place(Buttons.Go(icon, hidden));
        hidden.Owner.Active = false;
        button.Interactable = false;
        var dimmed = icon.Color;
        Assert.Equal(dimmed, hidden.Color);
        // Colours fall to two thirds, 0.6 to 0.4, and alpha stays. Dimmed a second time, red would
        // be about 0.27.
        Assert.Equal((0.4f, 0.2f, 0.6f, 0.5f), (dimmed.R, dimmed.G, MathF.Round(dimmed.B, 6), dimmed.A));
        button.Owner.Active = false;
        button.Owner.Active = true;
        Assert.Equal(dimmed, icon.Color);
        button.Interactable = true;
        Assert.Equal(new(0.6f, 0.3f, 0.9f, 0.5f), icon.Color);

        // Also when it is switched off under the finger.
        host.Press(new(80, 910));
        host.Frame();
        button.Interactable = false;
        Assert.Equal(dimmed, icon.Color);
        host.Release(new(80, 910));
        host.Frame();
        Assert.Equal(dimmed, icon.Color);
    }

    [Fact]
    public void One_that_is_off_from_the_beginning_is_not_dimmed()
    {
        int told = 0;
        var (icon, button) = (new Image(), new QVButton { Interactable = false });
        button.onDisabled += () => told++;
        Place(Buttons.Make(button, ButtonColor.GREEN, icon));
        Assert.Equal((Rgba.White, 0), (icon.Color, told));
        button.Interactable = true;
        button.Interactable = false;
        Assert.Equal((0.667f, 1), (MathF.Round(icon.Color.R, 3), told));
    }

    /// <summary>
    /// A second tap counts only while the question still stands: 1.5 of 2 seconds are in time, 2.5
    /// are not. Hiding the button drops the question, so the next tap asks anew. With a duration of
    /// 0 neither tap counts.
    /// </summary>
    [Theory]
    [InlineData(0, 0.1f, false, 0)]
    [InlineData(2, 0.2f, false, 1)]
    [InlineData(2, 1.5f, false, 1)]
    [InlineData(2, 1.5f, true, 0)]
    [InlineData(2, 2.5f, false, 0)]
    public void It_asks_before_it_counts(float duration, float pause, bool is_hidden_meanwhile, int expected)
    {
        var (content, question) = (new SceneObject("content"), new SceneObject("question", active: false));
        canvas.Add([content, question]);
        var button = new ConfirmedButton { confirm_duration = duration, content_container = content, confirm_indicator = question };
        Place(Buttons.Make(button, ButtonColor.RED, "Sell"));
        Tap();
        Assert.Equal((0, duration > 0), (clicks, question.Active));
        button.Owner.Active = !is_hidden_meanwhile;
        host.Run(pause);
        button.Owner.Active = true;
        Tap();
        Assert.Equal(expected, clicks);
        Assert.Equal(duration > 0 && expected == 0, question.Active);
    }

    [Fact]
    public void A_toggle_tells_each_change_once()
    {
        var changes = new List<bool>();
        var toggle = Switches.Switch();
        toggle.onValueChanged += changes.Add;
        canvas.Add(toggle.At(10, 10, 28, 14, "toggle"));
        host.Frame();
        toggle.SetOn(true);
        toggle.isOn = false;
        host.Tap("toggle");
        host.Frame();
        toggle.RawSet(false);
        // One entry is from isOn, one from the tap. SetOn and RawSet add none, though RawSet
        // changes the picture.
        Assert.Equal([false, true], changes);
        Assert.Equal("switch_off", toggle.Get<Image>()!.Sprite!.Name);
    }
}
