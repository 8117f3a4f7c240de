namespace Vostle;

public interface IAdShower
{
    /// <summary>Rewarded or not; then, when the video has gone, the second call.</summary>
    void ShowAd(string placement_id, Action<bool> on_reward, Action on_close);

    bool IsAdAvailable();
}
