using Engine;

namespace Vostle;

/// <summary>The meter of the tap battery: the speed bonus, and the charge within its level.</summary>
[Content]
public static class TapBatteryTemplate
{
    public static void Register() => Templates.Register("hud/lower/tap_battery", Build);

    private static SceneObject Build()
    {
        var (speed, bar) = (Text.Caption("+0%", Align.TopRight, Tone.Bright), Bars.Gold());
        // "TAP SPEED" makes some players tap the meter in place of the world.
        var tip = new TappedTip();
        tip.Init("Tap where your team walks.\nEvery full bar makes it faster.");
        return new("")
        {
            Rectangle.At(175, 400, 90, 27), Skin.Well(), tip, new TapBattery { speed_text = speed, progress_bar = bar },
            Text.Caption("TAP SPEED").At(6, 6, 60, 5), speed.At(50, 6, 34, 5), bar.At(5, 14, 80, 8), Reach.Beyond(0),
        };
    }
}
