using Engine;

namespace Vostle;

public partial class ConditionalIcons
{
    /// <summary>Seconds that a sticker's doubler is offered, and seconds after the peeling in which the offer may begin.</summary>
    private const double ad_opp_duration = 13, peel_window = 3;

    /// <summary>The invitation to the community and the starter packs take turns by the hour; who begins differs from run to run.</summary>
    private readonly bool prefers_odd_hours = EngineRandom.Value > 0.5f;

    // The icons' templates. An icon without one isn't offered.
    public Template? discord_ad_fab;
    public Template? nbp_ad_fab;
    public Template? warp_ad_fab;
    public Template? sticker_doubler_fab;
    public Template? stalemate_reminder_fab;
    public Template? aether_portal_fab;
    public Template? accursed_amplifier_fab;

    public QVIAPCatalogHost catalog_host;
    public StalemateDetector stalemate_detector;
    public AetherEventHost aether_event_host;
    public AccursedEventHost accursed_event_host;
    public World world;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private bool IsHome => world.GetCurrentChunk()?.idx.IsHome() == true;

    private bool IsFavouredHour => ((long)(QVTime.instance.NowSecs / Util.seconds_per_hour) % 2 == 1) == prefers_odd_hours;

    private static double TimeSinceJoining => QVTime.instance.NowSecs - Profile.data.join_date;

    private static bool IsDone(string tutorial) => Profile.GetTutorialProgress(tutorial) > 0;

    protected override void Started()
    {
        if (CommunityAd.DefaultLink != "") Add("discord", discord_ad_fab, 0, () => IsDone("rarity_boost") && IsFavouredHour && IsHome,
            () => TimeSinceJoining >= 3 * Util.seconds_per_day || Profile.data.has_viewed_discord);
        Add("nbp", nbp_ad_fab, 0, IsStarterPackOffered,
            // A player who has bought one of the packs has seen the other.
            () => TimeLeft == TimeSpan.Zero || catalog_host.GetQuantity("starter_pack") < 1 || catalog_host.GetQuantity("starter_pack_small") < 1);
        Add("warp", warp_ad_fab, 1, () => QVTime.instance.NetworkNowSecs >= 0 && TimeSinceJoining > Util.seconds_per_day && IsDone("rarity_boost") && IsHome,
            () => IsDone("warps"));
        Add("stalemate_reminder", stalemate_reminder_fab, 100, () => stalemate_detector.is_stalemated && IsDone("startup"),
            () => Profile.data.num_times_home_button_used > 3);
        Add("aether_portal", aether_portal_fab, 100, () => IsDone("rarity_boost") && IsHome && aether_event_host.GetCurrentEvent() != null);
        Add("accursed_amplifier", accursed_amplifier_fab, 100, () => IsHome && accursed_event_host.IsAccursedEventRunning());
        AddDoubler("gems_sticker", static data => (data.last_sticker_gem_time, data.last_sticker_gem_ad_time),
            static doubler => doubler.InitGems(Profile.data.last_sticker_gem_amount, ad_opp_duration));
        AddDoubler("gold_sticker", static data => (data.last_sticker_gold_time, data.last_sticker_gold_ad_time),
            static doubler => doubler.InitGold(Profile.data.last_sticker_gold_amount, ad_opp_duration));
        possible_icon_defs.StableSort(static def => def.priority);
    }

    private TimeSpan TimeLeft => catalog_host.GetTimeUntilProductExpires("starter_pack");

    private bool IsStarterPackOffered()
    {
        var left = TimeLeft;
        return Profile.HasUnlockedShop() && left > TimeSpan.Zero && left < TimeSpan.MaxValue && (IsFavouredHour || left < TimeSpan.FromDays(1));
    }

    /// <summary>Adds the offer to double a sticker. It comes right after the peeling, once for each sticker.</summary>
    private void AddDoubler(string placement_id, Func<VostleProfileData, (double sticker, double ad)> get_times, Action<StickerDoubler> init)
    {
        StickerDoubler? doubler = null;
        Add(placement_id + "_doubler", sticker_doubler_fab, 5, () =>
        {
            var (sticker, ad) = get_times(Profile.data);
            double now = Profile.GetWarpedTime();
            // A sticker from the future was peeled while the computer's clock ran ahead: it would be paid again and again.
            if (sticker > now || sticker < ad && ad <= now || VostleUtil.GetAdBoostSystem()?.IsAdAvailable(placement_id) != true) return false;
            return doubler.Exists() ? doubler.GetTimeRemaining() > 0 : sticker > now - peel_window;
        }, init: view => init(doubler = view.Get<StickerDoubler>()!));
    }

    private void Add(string name, Template? view, int priority, Func<bool> condition, Func<bool>? is_expired = null, Action<SceneObject>? init = null)
    {
        if (view == null) return;
        possible_icon_defs.Add(new() { name = name, view_template = view, condition = condition, is_expired = is_expired, init = init, priority = priority });
    }
}
