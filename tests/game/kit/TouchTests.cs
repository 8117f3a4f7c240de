/*
 * Checks how touches reach a slide toggle, raw listeners and a listener for long presses. Ear
 * writes each call it gets into a shared list under its name; AddEar puts one on the canvas and
 * registers it with QVTouchDispatcher, for which the tests then place a dispatcher object. They
 * move the host's pointer step by step, let frames run in between and compare the list.
 */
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
        // The toggle is on already, so a tap at this end tells nobody anything.
        host.Tap(right);
        host.Run(0.1f);
        Assert.Equal(["code True"], heard);
        host.Tap(left);
        host.Run(0.1f);
        host.Drag(left, right);
        host.Run(0.1f);
        Assert.Equal(["code True", "player False", "player True"], heard);
        // It doesn't stay between its ends.
        host.Drag(right, right - new Vector2(20, 0));
        host.Run(0.1f);
        // The drag ended at 250, (250 - 200) / 80 = 0.625 of the way, and the slider went back to
        // 1 without a report.
        Assert.Equal((1, 3), (toggle.Get<Slider>()!.Value, heard.Count));
    }

    private sealed class Ear(string name, List<string> heard) : Component, ITouched
    {
        public void QVOnPointerEnter(Touch touch) => heard.Add(name + " enter");
        public void QVOnPointerDown(Touch touch) => heard.Add(name + " down");
        public void QVOnPointerDrag() => heard.Add(name + " drag");
        public void QVOnPointerClick(Touch touch) => heard.Add(name + " click");
        public void QVOnPointerUp(Touch touch) => heard.Add(name + " up");
        public void QVOnPointerExit(Touch touch) => heard.Add(name + " exit");
    }

    private SceneObject AddEar(string name, float x)
    {
        // With x at 0 and 100, a covers 0 to 200 pixels across and b 200 to 400, both in the top
        // 200 pixels of the screen.
        var ear = Templates.Place(new SceneObject(name) { Rectangle.At(x, 0, 100, 100), new Image(), new Ear(name, heard) }, canvas);
        QVTouchDispatcher.RegisterForEvents(ear);
        return ear;
    }

    /// <summary>
    /// Down and drag go to the ear under the finger, up to both. A way of 30 pixels still makes a
    /// click, 60 doesn't, and a cancelled touch brings no up.
    /// </summary>
    [Theory]
    [InlineData(30, false, "a down, a drag, a click, a up, b up", "")]
    [InlineData(60, false, "a down, a drag, a up, b up", "a drag")]
    [InlineData(30, true, "a down, a drag", "a drag")]
    public void Raw_touches_reach_who_asked_for_them(float way, bool is_cancelled, string expected, string later)
    {
        AddEar("a", 0);
        AddEar("b", 100);
        Templates.Place(new SceneObject("dispatcher") { new QVTouchDispatcher() });
        host.Frame();
        Vector2 from = new(20, 900), to = new(20 + way, 900);
        host.Press(from);
        host.Frame();
        host.MovePointer(to);
        host.Frame();
        if (is_cancelled) host.Cancel(to);
        else host.Release(to);
        host.Frame();
        Assert.Equal(expected, string.Join(", ", heard));

        // Only after a click has the finger let go of it.
        heard.Clear();
        // This touch lies outside both ears, so a drag heard now comes from the earlier hold on a.
        host.Press(new(500, 100));
        host.Frame();
        host.MovePointer(new(400, 100));
        host.Frame();
        Assert.Equal(later, string.Join(", ", heard));
    }

    [Fact]
    public void A_pane_passes_touches_on_to_what_lies_under_it()
    {
        var (a, b) = (AddEar("a", 0), AddEar("b", 100));
        var capturer = new TapCapturer();
        Templates.Place(new SceneObject("pane") { Rectangle.Fill(), new Image(), capturer }, canvas);
        Templates.Place(new SceneObject("dispatcher") { new QVTouchDispatcher() });
        capturer.AddListener(a);
        capturer.AddListener(b);
        // Without their own registration the ears hear only what the pane passes on.
        QVTouchDispatcher.UnregisterForEvents(a);
        QVTouchDispatcher.UnregisterForEvents(b);
        host.Frame();
        host.Press(new(20, 900));
        host.Frame();
        Assert.Equal(["a enter", "a down"], heard);
        host.Release(new(20, 900));
        host.Frame();
        // Skip leaves out the two entries checked above. Letting go reaches both ears, even b,
        // which was never entered.
        Assert.Equal(["a exit", "b exit", "a up", "b up"], heard.Skip(2));
    }

    /// <summary>
    /// The limit lies between 0.4 and 0.6 seconds. Holding on for 3 doesn't count again, nor does
    /// the second after the release.
    /// </summary>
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
