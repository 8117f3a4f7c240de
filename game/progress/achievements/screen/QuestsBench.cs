/*
 * Opens the quests' screen on a prepared profile and checks what it shows. OpenQuests writes
 * progress, claimed levels and three daily quests into the profile, starts the game and goes to
 * the screen, then checks pixels and texts. The benches below differ in the two callbacks they
 * pass: the first changes the profile ahead of the screen, the second acts on the open screen.
 * Each ends with a check of its own.
 */
using Engine;

namespace Vostle;

/// <summary>Quests as they stand after some weeks.</summary>
public abstract class QuestsBench : ScreenBench
{
    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected static AchievementSystem Quests => VostleUtil.GetPlayScene()!.achievements!;

    protected void OpenQuests(Action? before = null, Action? after = null)
    {
        // Comes before data is fetched, so that all values below go into the profile as it stands
        // after the reset.
        if (Profile.data.parties.Count == 0) Profile.Reset();
        var data = Profile.data;
        data.furthest_outpost_reached_idx = new(0, 59, WorldID.REGULAR);
        (data.num_bosses_killed, data.highest_level_achieved, data.highest_legendary_level_achieved, data.total_gold_acquired) = (5, 68, 118, 48_213_950_000);
        (data.num_characters_captured, data.num_stickers_peeled, data.num_characters_sold, data.num_characters_consumed) = (840, 61, 71, 500);
        (string name, int level)[] claimed =
        [
            ("boss", 1), ("level", 1), ("level_legendary", 3), ("gold_all_time", 4), ("gold_now", 3),
            ("achievement", 1), ("travel_distance", 4), ("capture", 3), ("consume", 5), ("building", 1),
            ("ascension", 1), ("peel_sticker", 2), ("sales", 1),
        ];
        data.achievement_levels = [.. claimed.Select(static quest => new AchievementRecord { name = quest.name, level = quest.level })];
        // Rounds up to the next whole day, so that the countdown has something to count. With
        // 86400 seconds a day, 100000 becomes 172800.
        data.next_daily_refresh_time = Math.Ceiling(QVTime.instance.NowSecs / Util.seconds_per_day) * Util.seconds_per_day;
        // The 71 equals num_characters_sold above, so sales start from nothing: 72 sold is one of
        // two, 73 is both.
        data.daily_achievement_defs = [Daily("daily_kills", 0, 100), Daily("daily_sales", 71, 2), Daily("daily_taps", 0, 500)];
        BenchMonsters.OpenGame(() =>
        {
            before?.Invoke();
            Objects.Find<WorkArea>()!.GoToQuestsScene();
            after?.Invoke();
        });
        Until("the screen is there", static () => Objects.Find<AchievementsListDialog>() != null);
        CheckPixels();
        CheckTexts();
    }

    private static DailyAchievementDef Daily(string name, long before, int target) => new() { name = name, param_0 = before, param_1 = target };

    /// <summary>
    /// 1 is the daily page in AchievementsListDialog. The tab has to be changed by hand, because
    /// the dialog opens the epic page when something there can be claimed.
    /// </summary>
    protected static void ShowToday() => Objects.Find<AchievementsListDialog>()!.tabs.ChangeTab(1);
}

/// <summary>Something to claim, special and plain ones, and at the end of the list what is done.</summary>
public sealed class EpicQuestsBench : QuestsBench
{
    public override void Open()
    {
        OpenQuests();
        // Relies on the dialog's sorting, which puts quests that can be claimed on top.
        Check("the first can be claimed", static () => Objects.Find<AchievementListItem>()!.claim_button.Owner.Active);
    }
}

/// <summary>One to claim, one on its way, one claimed.</summary>
public sealed class DailyQuestsBench : QuestsBench
{
    public override void Open()
    {
        // Measured from the starting values in OpenQuests, this is 100 of 100 kills, 1 of 2 sales
        // and 500 of 500 taps. The taps are claimed before the page is built.
        OpenQuests(static () =>
        {
            (Profile.data.num_characters_killed, Profile.data.num_characters_sold, Profile.data.total_num_taps) = (100, 72, 500);
            Quests.GetDailies()[2].Claim(Profile);
        }, ShowToday);
        Check("the present waits for the third", static () => !Objects.Find<DailyQuestsList>()!.meta_claim_button.Interactable);
    }
}

/// <summary>The present is fetched.</summary>
public sealed class DailyPresentBench : QuestsBench
{
    public override void Open()
    {
        // One sale more than in DailyQuestsBench: 73 - 71 meets the target of 2. The present is
        // expected to be ready although only the taps have been claimed.
        OpenQuests(static () =>
        {
            (Profile.data.num_characters_killed, Profile.data.num_characters_sold, Profile.data.total_num_taps) = (100, 73, 500);
            Quests.GetDailies()[2].Claim(Profile);
        }, static () =>
        {
            ShowToday();
            Objects.Find<DailyQuestsList>()!.meta_claim_button.Press();
        });
        Check("it is here", static () => Profile.data is { has_redeemed_meta_daily: true, meta_daily_gem_reward: >= 3 });
    }
}
