/*
 * Passes requests on to the shared AdNetworkWrapper, creating it if need be, and keeps no state
 * itself.
 */
namespace Vostle;

public sealed class NetworkAdShower : IAdShower
{
    public void ShowAd(string placement_id, Action<bool> on_reward, Action on_close) =>
        AdNetworkWrapper.instance.ShowRewardedVideo(placement_id, on_reward, on_close);

    public bool IsAdAvailable() => AdNetworkWrapper.instance.is_ad_available;
}
