using Engine;

namespace Vostle;

/// <summary>How a player who never tires divides the day.</summary>
public sealed class VostleAIConfig
{
    /// <summary>Seconds of game time.</summary>
    public float session_length = 900;
    public float sessions_per_day = 3;
}

/// <summary>
/// Plays by itself, with the buttons and operations that a player has, and notes what each session brings.
/// Between two sessions the clock is warped, so that the time away pays as it would.
/// </summary>
public sealed partial class VostleAI
{
    private const float time_between_peels = 2, time_between_upgrades = 3, time_until_card = 1;

    private readonly float seconds_per_day = Util.seconds_per_day;
    private readonly VostleAIConfig config;
    private readonly VostleStateMachine sm;
    private readonly DropMessages drop_messages = Objects.Find<DropMessages>()!;
    private double session_start_time = -1;
    private float sticker_ttl = -1;
    private float upgrade_ttl = -1;
    private float care_ttl = time_between_upgrades / 2;
    private bool awaiting_reroll_response;
    private readonly List<Achievement> reached = [];

    public readonly PlayScene play_scene;
    public readonly MovementControls movement_controls;
    public readonly FastTravelUI fast_travel_ui;
    public readonly StatCollector stat_collector;
    public readonly DefeatLog defeat_log;
    public bool is_stopped = true;
    public double time;
    public int num_sessions;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private AchievementSystem Achievements => play_scene.achievements!;

    public VostleAI(PlayScene play_scene, VostleAIConfig config)
    {
        (this.play_scene, this.config) = (play_scene, config);
        (movement_controls, fast_travel_ui) = (play_scene.controls, play_scene.fast_travel_ui);
        sm = new(this);
        long now = (long)QVTime.instance.NowSecs;
        stat_collector = new($"ai_stats_{now}.csv");
        defeat_log = new($"ai_defeats_{now}.csv");
    }

    public void Start()
    {
        is_stopped = false;
        Achievements.on_achieve += reached.Add;
        reached.AddRange(Achievements.GetAchievements());
        reached.AddRange(Achievements.GetDailies());
        // What was reached before is no merit of the first session.
        ClaimReached();
        Profile.on_add_character_to_reroll_inventory += ExpectCard;
        StartSession();
        sm.TransitionTo(AIState.HOME_WAIT);
    }

    public void Stop()
    {
        is_stopped = true;
        Achievements.on_achieve -= reached.Add;
        Profile.on_add_character_to_reroll_inventory -= ExpectCard;
        stat_collector.Leave();
    }

    public void Step(float dt)
    {
        if (is_stopped) return;
        time += dt;
        ClaimReached();
        sm.Step(dt, time);
        if (time > session_start_time + config.session_length) EndSession();

        if (sticker_ttl > 0) sticker_ttl -= dt;
        else
        {
            PeelStickers();
            sticker_ttl = time_between_peels;
        }
        AnswerCards();
        if (upgrade_ttl > 0) upgrade_ttl -= dt;
        else
        {
            Upgrade();
            upgrade_ttl = time_between_upgrades;
        }
        if (care_ttl > 0) care_ttl -= dt;
        else
        {
            AnswerWindows();
            UsePotions();
            CareForHome();
            care_ttl = time_between_upgrades;
        }
    }

    private void EndSession()
    {
        float warp = seconds_per_day / config.sessions_per_day - config.session_length;
        if (warp < 0) throw new InvalidOperationException("sessions per day * session length must be less than 1 day");
        Profile.WarpTime(warp);
        StartSession();
    }

    private void StartSession()
    {
        if (num_sessions > 0)
        {
            stat_collector.WriteDiff(Profile.data);
            defeat_log.EndSession(num_sessions);
        }
        int day = num_sessions / (int)config.sessions_per_day;
        session_start_time = time;
        stat_collector.SetSource(++num_sessions, day, Profile);
    }

    /// <summary>Not while they are announced: a next level that is reached already would never be.</summary>
    private void ClaimReached()
    {
        foreach (var achievement in reached) achievement.Claim(Profile);
        reached.Clear();
    }

    private static void PeelStickers()
    {
        foreach (var sticker in Objects.FindAll<PeelableSticker>().ToList()) sticker.Click(default);
    }

    private void ExpectCard(CharacterInstance character, CharacterSourcesAndSinks reason) =>
        Tweens.Later(time_until_card, () => awaiting_reroll_response = true).Real();

    /// <summary>Every new monster is kept.</summary>
    private void AnswerCards()
    {
        if (play_scene.world_generator.awaiting_ascension) Objects.Find<AscentConsentScene>()?.yes_button.Press();
        if (!awaiting_reroll_response || drop_messages.active_items.OrNone() is not { } card) return;
        card.keep_button.Press();
        awaiting_reroll_response = false;
    }
}
