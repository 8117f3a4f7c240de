/*
 * Keeps the daily page in step with the achievement system. Init takes the system, copies its
 * quests and fills the rows. Frame then polls: when the quests have been replaced it runs Init
 * again, else it only refreshes sockets, present and countdown through SyncMeta. Clear drops the
 * system, and while that is null Frame does nothing, so Init has to run before the page is shown
 * again.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>Today's three quests, the time that is left for them, and the present for all three.</summary>
public sealed class DailyQuestsList : Component, IFrame
{
    private AchievementSystem? achievement_system;
    private List<DailyAchievement> synced_achievements = [];
    /// <summary>
    /// Null until the first countdown is written, so that one gets through whatever its value. -1
    /// stands for an unknown time.
    /// </summary>
    private long? shown_secs;

    public Template achievement_list_item_fab;
    public SceneObject container;
    public Label countdown_text;
    /// <summary>A socket for each quest, with a tick in it.</summary>
    public SceneObject meta_progress_container;
    public Sprite incomplete_slot_sprite;
    public Sprite complete_slot_sprite;
    public Image gift_slot;
    public Image gift_icon;
    public RewardsList rewards_list;
    public QVButton meta_claim_button;
    public Label meta_claim_text;
    public AudioClip collect_meta_clip;

    private static VostleProfileData Data => VostleUtil.GetProfile().data;

    protected override void Created() => meta_claim_button.OnClick += () =>
    {
        // After Clear the system is null, which is not true either, so a late click pays nothing.
        if (Data.has_redeemed_meta_daily || achievement_system?.IsMetaDailyComplete() != true) return;
        achievement_system.RedeemMetaDaily();
        EngineUtil.GetAudioPlayer()?.Play(collect_meta_clip);
        SyncMeta();
    };

    public void Init(AchievementSystem achievement_system)
    {
        this.achievement_system = achievement_system;
        // A copy, so that HasNewQuests can compare it with what the system holds later.
        synced_achievements = [.. achievement_system.GetDailies()];
        AchievementListItem.Fill(container, achievement_list_item_fab, synced_achievements);
        SyncMeta();
    }

    /// <summary>The rows go back to the pool.</summary>
    public void Clear()
    {
        achievement_system = null;
        EngineUtil.DespawnAllChildren(container);
    }

    public void Frame(float dt)
    {
        if (achievement_system == null) return;
        if (HasNewQuests(achievement_system.GetDailies())) Init(achievement_system);
        else SyncMeta();
    }

    private bool HasNewQuests(IReadOnlyList<DailyAchievement> quests)
    {
        for (int i = 0; i < quests.Count; i++)
            if (i >= synced_achievements.Count || quests[i] != synced_achievements[i]) return true;
        // Catches a list that got shorter: with three rows and two matching quests left, the loop
        // finds no difference.
        return quests.Count != synced_achievements.Count;
    }

    private void SyncMeta()
    {
        bool has_redeemed = Data.has_redeemed_meta_daily;
        // Needs a system unless the present has been redeemed, so SyncMeta may only run between
        // Init and Clear.
        meta_claim_button.Interactable = !has_redeemed && achievement_system!.IsMetaDailyComplete();
        meta_claim_text.Text = has_redeemed ? "CLAIMED" : "CLAIM";
        for (int i = 0; i < meta_progress_container.Children.Count; i++)
        {
            var socket = meta_progress_container.Children[i];
            // A quest that is no longer active gets its tick. A socket without a quest stays
            // empty: with two quests, socket 2 fails 2 < 2.
            bool is_done = i < synced_achievements.Count && !synced_achievements[i].is_active;
            socket.Get<Image>()!.Sprite = is_done ? complete_slot_sprite : incomplete_slot_sprite;
            socket.Children[0].Active = is_done;
        }
        gift_slot.Sprite = has_redeemed ? complete_slot_sprite : incomplete_slot_sprite;
        gift_icon.Owner.Active = !has_redeemed;
        rewards_list.Owner.Active = has_redeemed;
        if (has_redeemed) rewards_list.Init(Data.meta_daily_gold_reward, Data.meta_daily_gem_reward);
        SyncCountdown();
    }

    private void SyncCountdown()
    {
        double now = QVTime.instance.NetworkNowSecs;
        // Whole seconds, so the text is written only when it changes. With the refresh at 1000 and
        // now at 990.4, 9.6 is cut to 9 and reads "00:00:09 left". Once the refresh has passed it
        // stays at 0.
        long secs = now <= 0 ? -1 : (long)Math.Max(0, Data.next_daily_refresh_time - now);
        if (secs == shown_secs) return;
        shown_secs = secs;
        countdown_text.Text = DescribeTimeLeft(secs);
    }

    /// <summary>Below 0: nobody knows the time.</summary>
    public static string DescribeTimeLeft(long secs) =>
        secs < 0 ? "(OFFLINE)" : TimeSpan.FromSeconds(secs).ToString("c", CultureInfo.InvariantCulture) + " left";
}
