using Engine;

namespace Vostle;

/// <summary>Offers something of the game's own, when the player's situation changes and nothing is in the way.</summary>
public sealed partial class HouseAdRunner : Component
{
    /// <summary>The least seconds between two offers.</summary>
    private const double between_ads = 240;
    /// <summary>Seconds before the first look at the situation, and the least between two others.</summary>
    private const float first_wait = 0.5f, shortest_wait = 0.5f;

    private readonly RandomSource random = StartSeed.SourceFor("offers");
    private int session_seed;
    private double last_ad_time = -1;
    private int num_ads_shown_this_session;
    private SceneObject? last_ad_go;

    public Template boost_bundle_fab;
    public Template tower_bundle_fab;
    public Template nbp_fab;
    public PlayScene play_scene;
    public QVIAPCatalogHost catalog_host;
    public TutorialRunner tutorial_runner;
    public World world;
    public WorkArea work_area;
    public MainNav main_nav;
    public readonly List<HouseAdDef> promotion_ads = [];
    public bool is_paused;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static List<PromotionHistoryEntry> History => Profile.data.promotion_history;

    protected override void Started()
    {
        session_seed = random.Next((1 << 30) - 1);
        AddOwnAds();
        Run(Watch());
    }

    /// <summary>Adds an offer, in place of one with the same id.</summary>
    public void AddAd(HouseAdDef def)
    {
        int known = promotion_ads.FindIndex(other => other.ad_id == def.ad_id);
        if (known >= 0) promotion_ads[known] = def;
        else promotion_ads.Add(def);
        ResetContext();
    }

    public void RemoveAd(string ad_id) => promotion_ads.RemoveAll(def => def.ad_id == ad_id);

    public IReadOnlyList<PromotionHistoryEntry> GetHistory() => [.. History];

    public void ClearHistory(string ad_id) => History.RemoveAll(entry => entry.promotion_id == ad_id);

    public bool IsShowingAd() => last_ad_go.Exists();

    public void Pause() => is_paused = true;

    public void Unpause() => is_paused = false;

    /// <summary>Follows the situation. A change that comes while something is in the way counts once that has gone.</summary>
    private IEnumerator<Wait> Watch()
    {
        yield return Wait.Seconds(first_wait);
        while (true)
        {
            if (IsGoodMoment() && GetContext() is var context && context != current_context && IsGameInSight())
            {
                current_context = context;
                if (GetMostEligibleAd() is { } def) Show(def);
            }
            FollowContext();
            yield return Wait.Seconds(shortest_wait + 0.5f * (float)random.NextDouble());
        }
    }

    private bool IsGoodMoment() => !is_paused && !IsShowingAd() && QVTime.instance.NetworkNowSecs >= 0 && Profile.HasUnlockedShop()
        && Profile.GetTutorialProgress("rarity_boost") > 0 && !tutorial_runner.IsAnyActive() && QVTime.instance.NowSecs - GetLastAdTime() >= between_ads;

    /// <summary>When the last offer was shown, in whichever run of the game.</summary>
    private double GetLastAdTime()
    {
        if (last_ad_time < 0 && History.Count > 0) last_ad_time = History.Max(static entry => entry.times.DefaultIfEmpty().Max());
        return last_ad_time;
    }

    internal void Show(HouseAdDef def)
    {
        var entry = History.Find(entry => entry.promotion_id == def.ad_id);
        if (entry == null) History.Add(entry = new() { promotion_id = def.ad_id });
        // The dialog lies below the cards of new monsters, which wait for an answer.
        var dialog = Templates.Make<Dialog>(def.dialog_fab!, EngineUtil.GetGUICanvas()!.Owner.Child("over"));
        dialog.Owner.SiblingIndex = 0;
        dialog.Open(new SlideInFlipAndUpScale(dialog));
        dialog.Get<HouseAdOverlay>()?.Init(def);
        last_ad_go = dialog.Owner;
        last_ad_time = QVTime.instance.NowSecs;
        entry.times.Add(last_ad_time);
        num_ads_shown_this_session++;
        Profile.SaveLocal();
    }
}
