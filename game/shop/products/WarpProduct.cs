using Engine;

namespace Vostle;

/// <summary>Some hours of the time away at once.</summary>
/// <param name="quantity">Hours.</param>
public sealed class WarpProduct(string id, string category, float quantity) : BaseProduct(id, category)
{
    public float Quantity { get; } = quantity;

    /// <summary>Not while nobody would pay for the time. The tutorial about warps lets nobody go without one.</summary>
    public override bool CanFulfill() =>
        VostleUtil.GetPlayScene()?.offline_progress.HasUnlockedOfflineProgress() == true && !Pauser.instance.IsPaused()
        || Objects.Find<TutorialRunner>()?.GetActiveTutorial()?.name == "warps";

    public override void Fulfill()
    {
        Profile.WarpTime((double)Quantity * Util.seconds_per_hour);
        VostleAnalytics.BuyWarp(Quantity);
    }
}
