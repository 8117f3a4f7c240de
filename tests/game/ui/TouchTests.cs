using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class TouchTests : UiFixture
{
    private readonly List<string> heard = [];

    [Fact]
    public void A_slide_toggle_tells_code_and_player_apart()
    {
        var toggle = new SlideToggle { onValueChanged = on => heard.Add($"code {on}"), onValueChangedInteractive = on => heard.Add($"player {on}") };
        Templates.Place(new SceneObject("toggle") { Rectangle.At(100, 100, 40, 20), new Image(), new Slider(), toggle }, canvas);
        host.Frame();
        // On the screen it reaches from 200 to 280.
        var (left, right) = (new Vector2(210, 740), new Vector2(270, 740));
        toggle.isOn = true;
        host.Tap(right);
        host.Run(0.1f);
        Assert.Equal(["code True"], heard);
        host.Tap(left);
        host.Run(0.1f);
        host.Drag(left, right);
        host.Run(0.1f);
        Assert.Equal(["code True", "player False", "player True"], heard);
    }

    [Theory]
    [InlineData(0.4f, 0)]
    [InlineData(0.6f, 1)]
    [InlineData(3, 1)]
    public void A_held_press_counts_once(float seconds, int times)
    {
        int count = 0;
        var listener = new LongTouchListener();
        listener.AddListener(() => count++);
        Templates.Place(new SceneObject("item") { Rectangle.Fill(), new Image(), listener }, canvas);
        host.Frame();
        host.Press(new(100, 100));
        host.Run(seconds);
        host.Release(new(100, 100));
        host.Run(1);
        Assert.Equal(times, count);
    }
}
