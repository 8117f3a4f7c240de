namespace Vostle;

public sealed partial class VostleProfileModel
{
    private static double NowSecs => QVTime.instance.NowSecs;

    /// <summary>Negative until it has been read.</summary>
    private static double NetworkNowSecs => QVTime.instance.NetworkNowSecs;

    /// <summary>The device's time, moved on by bought time warps.</summary>
    public double GetWarpedTime() => NowSecs + data.time_warp_offset;

    /// <summary>The network's time, moved on by bought time warps; -1 until it has been read.</summary>
    public double GetWarpedNetworkTime() => NetworkNowSecs < 0 ? -1 : NetworkNowSecs + data.time_warp_offset;

    public void WarpTime(double amount)
    {
        data.time_warp_offset += amount;
        SaveLocal();
    }

    /// <summary>Remembers that the player was here.</summary>
    public void CheckIn()
    {
        data.last_local_checkin_time = NowSecs;
        if (NetworkNowSecs > 0)
        {
            data.last_checkin_time = NetworkNowSecs;
            data.num_failed_checkins = 0;
        }
        else data.num_failed_checkins++;
        SaveLocal();
    }
}
