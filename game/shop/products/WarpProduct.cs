using Engine;

namespace Vostle;

/// <summary>Some hours of the time away at once.</summary>
/// <param name="quantity">Hours.</param>
public sealed class WarpProduct(string id, string category, float quantity) : BaseProduct(id, category)
{
    public float Quantity { get; } = quantity;

    /// <summary>Nobody would pay for the time before the time away is paid.</summary>
    public static bool IsOpen => VostleUtil.GetPlayScene()?.offline_progress.HasUnlockedOfflineProgress() == true;

    public override bool CanFulfill() => IsOpen && (!Pauser.instance.IsPaused() || Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag));

    public override void Fulfill()
    {
        Profile.WarpTime((double)Quantity * Util.seconds_per_hour);
        VostleAnalytics.BuyWarp(Quantity);
    }
}
