using Engine;

namespace Vostle;

/// <summary>Rewards along the number of all videos ever watched, one after the other.</summary>
public partial class AdBoostSystem
{
    private static readonly IReadOnlyList<AdMilestone> milestones = AdMilestoneRows.all;

    /// <summary>The index of the milestone that is worked towards; the number of milestones once all are claimed.</summary>
    private int current_milestone_idx;
    private int current_milestone_starting_num_watches;

    public Action? on_claim;

    private void SyncCurrentMilestone()
    {
        current_milestone_idx = GetLastClaimedMilestoneIdx() + 1;
        current_milestone_starting_num_watches =
            current_milestone_idx < milestones.Count ? milestones.Take(current_milestone_idx).Sum(static one => one.num_ads_required) : 0;
    }

    public int GetNumMilestones() => milestones.Count;

    public AdMilestone? GetMilestone(int idx) => idx >= 0 && idx < milestones.Count ? milestones[idx] : null;

    public int GetLastClaimedMilestoneIdx() => Profile.data.last_ad_milestone_claimed;

    public AdMilestone? GetCurrentMilestone() => GetMilestone(current_milestone_idx);

    /// <summary>The share of a milestone's videos that were watched, 1 and more once it is reached.</summary>
    public float GetMilestoneProgress(int idx)
    {
        if (idx != current_milestone_idx || idx >= milestones.Count) return idx < current_milestone_idx ? 1 : 0;
        return (float)(Profile.data.num_ads_watched - current_milestone_starting_num_watches) / milestones[idx].num_ads_required;
    }

    public float GetCurrentMilestoneProgress() => GetMilestoneProgress(current_milestone_idx);

    public void ClaimCurrentMilestone()
    {
        if (GetCurrentMilestoneProgress() < 1) return;
        GetCurrentMilestone()!.Payout();
        Profile.data.last_ad_milestone_claimed = current_milestone_idx;
        SyncCurrentMilestone();
        VostleAnalytics.CompleteAdMilestone(current_milestone_idx, Profile.data.num_ads_watched);
        on_claim.Raise();
    }

    /// <summary>The factor on a monster's attack. A boost works as soon as it is reached, claimed or not.</summary>
    public float GetMilestoneAtkBoost(CharacterInstance character)
    {
        float boost = 1;
        for (int i = 0; i < milestones.Count && GetMilestoneProgress(i) >= 1; i++)
            if (IsFor(character, i, AdMilestoneEffectID.RARITY_ATK)) boost *= milestones[i].param_1;
        return boost;
    }

    /// <summary>The share of the damage that a monster is spared, from 0 to below 1.</summary>
    public float GetMilestoneResistBoost(CharacterInstance character)
    {
        float damage = 1;
        for (int i = 0; i < milestones.Count && GetMilestoneProgress(i) >= 1; i++)
            if (IsFor(character, i, AdMilestoneEffectID.RARITY_RESIST)) damage *= 1 - milestones[i].param_1;
        return 1 - damage;
    }

    private static bool IsFor(CharacterInstance character, int idx, AdMilestoneEffectID effect) =>
        milestones[idx].effect_id == effect && milestones[idx].Rarity == character.def.rarity;
}
