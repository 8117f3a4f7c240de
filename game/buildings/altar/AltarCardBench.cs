using Engine;

namespace Vostle;

/// <summary>The altar's card while a tribute takes its time; then it is paid, and the way to it shines.</summary>
public sealed class AltarCardBench : ScreenBench
{
    public override void Open()
    {
        AltarReadyBench.OpenCard(waited: 495);
        CheckPixels();
        CheckTexts();
        Step("the time is over", static () => VostleUtil.GetProfile().WarpTime(900));
        Until("it can be claimed", static () => AltarBench.Altar.IsTributeReady());
    }
}

/// <summary>Its button shines: something waits there.</summary>
public sealed class AltarReadyBench : ScreenBench
{
    public override void Open()
    {
        OpenCard(waited: 5000);
        Until("it shines", static () => Objects.FindName("glow") != null);
    }

    internal static void OpenCard(double waited)
    {
        BuildingsBench.Open(static screen => screen.items[3].SnapToVisible(false),
            (BuildingID.MERCHANT, 4), (BuildingID.BARRACKS, 6), (BuildingID.APOTHECARY, 3), (BuildingID.ALTAR, 3));
        var (data, now) = (VostleUtil.GetProfile().data, QVTime.instance.NowSecs);
        data.tribute_start_time = now - waited;
        // The neighbour has just begun to brew.
        data.apothecary_start_time = data.apothecary_scroll_start_time = now;
    }
}
