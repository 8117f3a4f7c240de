/*
 * Turns down each request for a video at once, within the call.
 */
namespace Vostle;

/// <summary>Nothing to watch yet.</summary>
public sealed class NetworkAdShower : IAdShower
{
    public void ShowAd(string placement_id, Action<bool> on_reward, Action on_close)
    {
        // The answer comes before the closing, as IAdShower demands.
        on_reward(false);
        on_close();
    }

    public bool IsAdAvailable() => false;
}
