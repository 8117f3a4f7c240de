namespace Vostle;

/// <summary>Shows rewarded videos to whoever asks.</summary>
public interface IAdShower
{
    /// <param name="on_reward">Told whether it was watched.</param>
    /// <param name="on_close">Called after that, when the video has gone.</param>
    void ShowAd(string placement_id, Action<bool> on_reward, Action on_close);

    bool IsAdAvailable();
}
