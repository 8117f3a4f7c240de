namespace Vostle;

/// <summary>A network with videos to show and a wall of offers. It answers in a later frame, through the methods of its listener that begin with On.</summary>
public interface IAdNetwork
{
    void Init(AdNetworkWrapper listener, IReadOnlyList<string> ad_units);

    void ShowRewardedVideo(string placement_id);

    /// <summary>Ends the video that is shown at once, without telling the listener.</summary>
    void DropVideo();

    void ShowOfferwall();

    void AskForOfferwallCredits();

    void Paused(bool paused);
}
