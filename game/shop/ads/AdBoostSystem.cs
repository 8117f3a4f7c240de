namespace Vostle;

/// <summary>Rewards for videos: boosts for some hours, and milestones.</summary>
public sealed class AdBoostSystem(IAdShower ad_shower, OfflineProgress offline_progress)
{
    public readonly IAdShower ad_shower = ad_shower;
    public readonly OfflineProgress offline_progress = offline_progress;
    public Action? on_claim;

    public void Step(float dt) { }

    public void ShowAd(string placement_id, Action<bool> on_reward, Action on_close) { }

    public bool IsAdAvailable(string placement_id) => ad_shower.IsAdAvailable();

    /// <summary>1 and more: the milestone can be claimed.</summary>
    public float GetCurrentMilestoneProgress() => 0;

    public float GetGoldBoost() => VostleUtil.GetProfile().data.gold_ad_boost.current_bonus;

    public float GetMoveSpeedBoost() => VostleUtil.GetProfile().data.speed_ad_boost.current_bonus;

    /// <summary>A factor.</summary>
    public float GetMilestoneAtkBoost(CharacterInstance character) => 1;

    /// <summary>A share, from 0 to below 1.</summary>
    public float GetMilestoneResistBoost(CharacterInstance character) => 0;
}
