using Engine;

namespace Vostle;

/// <summary>One quest: what it asks for, how far one has come, and what it pays.</summary>
public sealed class AchievementListItem : Component, IFrame
{
    private const float sinks = 2;

    private (long metric, int level)? shown;
    private float reward_height;

    public Achievement achievement;
    public Image background;
    public Sprite regular_bg;
    public Sprite special_bg;
    public SceneObject special_fx;
    public Label requirements_txt;
    /// <summary>How far the quest has come. Hidden once it is reached.</summary>
    public ProgressBar progress_bar;
    /// <summary>Green, in the other one's place once the quest is met. Behind it, it would shine through while the page fades.</summary>
    public SceneObject full_bar;
    public RewardsList rewards_list;
    public QVButton claim_button;
    public SceneObject completion_indicator;
    /// <summary>One mark for each claimed level. None for daily quests, which have a single level.</summary>
    public SceneObject? level_indicator_row;
    public List<SceneObject> level_indicators = [];
    public AudioClip collect_clip;

    public static void Fill(SceneObject container, Template item_fab, IEnumerable<Achievement> quests)
    {
        EngineUtil.DespawnAllChildren(container);
        foreach (var quest in quests)
            if (quest.is_enabled) Pool.Take<AchievementListItem>(item_fab, container).Init(quest);
    }

    protected override void Created()
    {
        claim_button.OnClick += Claim;
        // The reward stands over the claim button: it stays when the button comes and goes, but sinks with a pressed one.
        reward_height = rewards_list.Get<Rectangle>()!.Y;
        claim_button.onPressed += () => Place(reward_height - sinks);
        claim_button.onUnPressed += () => Place(reward_height);
    }

    private void Place(float height) => rewards_list.Get<Rectangle>()!.Y = height;

    public void Init(Achievement achievement)
    {
        this.achievement = achievement;
        bool is_special = achievement.quality == AchievementQuality.SPECIAL;
        background.Sprite = is_special ? special_bg : regular_bg;
        special_fx.Active = is_special;
        shown = null;
        Place(reward_height);
        Sync();
    }

    public void Frame(float dt) => Sync();

    private void Sync()
    {
        var state = (achievement.GetMetric(), achievement.current_level_idx);
        if (state == shown) return;
        shown = state;
        bool is_done = achievement.IsDone(), is_met = achievement.Condition();
        requirements_txt.Text = achievement.GetLocalizedDescription();
        requirements_txt.Color = is_done ? Tone.Off : Tone.Main;
        for (int i = 0; i < level_indicators.Count; i++) level_indicators[i].Active = i < achievement.current_level_idx;
        if (level_indicator_row != null) level_indicator_row.Active = !is_met;

        progress_bar.Owner.Active = !is_done && !is_met && achievement.is_incremental;
        full_bar.Active = !progress_bar.Owner.Active;
        if (progress_bar.Owner.Active) SyncProgress();
        claim_button.Owner.Active = is_met;
        completion_indicator.Active = is_done;
        rewards_list.Owner.Active = !is_done;
        if (achievement.GetRewards() is { } rewards) rewards_list.Init(rewards.gold, rewards.gems);
    }

    private void SyncProgress()
    {
        progress_bar.min_value = achievement.GetPreviousLevel()?.requirement ?? 0;
        progress_bar.max_value = achievement.GetNextLevel()!.requirement;
        progress_bar.SetProgress(Math.Clamp(achievement.GetProgress(), 0, 1));
    }

    private void Claim()
    {
        if (!achievement.Claim(VostleUtil.GetProfile())) return;
        EngineUtil.GetAudioPlayer()?.Play(collect_clip);
        Sync();
    }
}
