namespace Vostle;

/// <summary>Who has videos to show, and a wall of offers. It answers in a later frame, through the methods of its listener that begin with On.</summary>
public interface IAdNetwork
{
    void Init(AdNetworkWrapper listener, IReadOnlyList<string> ad_units);

    void ShowRewardedVideo(string placement_id);

    /// <summary>What is on show goes at once, and nobody hears of it.</summary>
    void DropVideo();

    void ShowOfferwall();

    void AskForOfferwallCredits();

    void Paused(bool paused);
}
