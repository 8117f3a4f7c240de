using Engine;

namespace Vostle;

/// <summary>How a player who never tires divides the day.</summary>
public sealed class VostleAIConfig
{
    /// <summary>Seconds of game time.</summary>
    public float session_length = 900;
    public float sessions_per_day = 3;
    /// <summary>Only the time away is paid, as with a bought warp: no new day begins. Without it, whoever runs the bot lets the time pass.</summary>
    public bool is_warping = true;

    /// <summary>How often a journey begins at the furthest map, and from there up to which share past the furthest outpost; the rest is walked.</summary>
    public float best_map_chance = 0.25f, outpost_chance = 0.4f;

    /// <summary>Seconds between two sessions.</summary>
    public float TimeAway => Util.seconds_per_day / sessions_per_day - session_length;
}

/// <summary>
/// Plays by itself, with the buttons and operations that a player has, and notes what each session brings.
/// Between two sessions the clock is warped, so that the time away pays as it would.
/// </summary>
public sealed partial class VostleAI
{
    private const float time_between_peels = 2, time_between_upgrades = 3, time_until_card = 1, time_between_potions = 0.25f;

    public readonly VostleAIConfig config;
    private readonly VostleStateMachine sm;
    private readonly DropMessages drop_messages = Objects.Find<DropMessages>()!;
    private double session_start_time = -1;
    private float sticker_ttl = -1;
    private float upgrade_ttl = -1;
    private float potion_ttl = -1;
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

    /// <summary>The health of all enemies that are left on this map.</summary>
    public double GetEnemyHealth()
    {
        double health = 0;
        foreach (var party in play_scene.world.GetCurrentChunk()?.GetParties() ?? [])
            foreach (var enemy in party.GetInstanceMembers()) health += Math.Max(0, enemy.hp);
        return health;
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
        if (potion_ttl > 0) potion_ttl -= dt;
        else
        {
            UseItems();
            potion_ttl = time_between_potions;
        }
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
            CareForHome();
            care_ttl = time_between_upgrades;
        }
    }

    private void EndSession()
    {
        if (config.TimeAway < 0) throw new InvalidOperationException("sessions per day * session length must be less than 1 day");
        if (config.is_warping) Profile.WarpTime(config.TimeAway);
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
        (was_stuck, furthest_before) = (Furthest == furthest_before, Furthest);
        stat_collector.SetSource(++num_sessions, day, Profile);
    }

    /// <summary>Claims quests a frame after they are announced: claimed at once, a next level that is reached already would never be announced.</summary>
    private void ClaimReached()
    {
        foreach (var achievement in reached) achievement.Claim(Profile);
        reached.Clear();
    }

    private static void PeelStickers()
    {
        foreach (var sticker in Objects.FindAll<PeelableSticker>().ToList()) sticker.Click(default);
    }

    private void ExpectCard(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (reason == CharacterSourcesAndSinks.DROP) Tweens.Later(time_until_card, () => awaiting_reroll_response = true).Real();
        else Unpack(character, reason);
    }

    /// <summary>Answers open cards: every new monster is kept.</summary>
    private void AnswerCards()
    {
        if (play_scene.world_generator.awaiting_ascension) Objects.Find<AscentConsentScene>()?.yes_button.Press();
        if (!awaiting_reroll_response || drop_messages.active_items.OrNone() is not { } card) return;
        card.keep_button.Press();
        awaiting_reroll_response = false;
    }
}
