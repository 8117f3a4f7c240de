namespace Vostle;

/// <summary>A time warp: pays some hours of time away at once.</summary>
/// <param name="quantity">Hours.</param>
public sealed class WarpProduct(string id, string category, float quantity) : BaseProduct(id, category)
{
    public float Quantity { get; } = quantity;

    public override void Fulfill()
    {
        Profile.WarpTime((double)Quantity * Util.seconds_per_hour);
        VostleAnalytics.BuyWarp(Quantity);
    }
}
