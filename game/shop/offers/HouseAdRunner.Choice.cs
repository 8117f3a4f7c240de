/*
 * Chooses an offer for HouseAdRunner.Watch, which sets current_context first, because both
 * IsInContext and Roll read it. GetMostEligibleAd keeps the offers that pass IsEligible and draws
 * among those of the highest priority. IsEligible compares the definition with the profile and the
 * catalogue, and leaves the limits on repetition to MayShowAgain, which reads the times that Show
 * has saved.
 */
using Engine;

namespace Vostle;

/// <summary>Which of all offers suits the player best.</summary>
public partial class HouseAdRunner
{
    /// <summary>The range of each part of a seed. The parts are added, and their sum must not overflow.</summary>
    private const int seeds = (1 << 29) - 1;

    private static readonly int eight_hours = 8 * Util.seconds_per_hour, twelve_hours = 12 * Util.seconds_per_hour;

    /// <summary>Adds the offers that are always there. Others come and go with their promotions and events.</summary>
    internal void AddOwnAds()
    {
        var furthest = Profile.data.mono_furthest_map_reached_idx;
        // True from distance 23 on, or at any depth above 0. It is worked out when the offers are
        // added, so later progress does not open the login context to "nbp" until AddOwnAds runs
        // again.
        bool is_far = furthest.distance_idx > 22 || furthest.depth_idx > 0;
        AddAd(new()
        {
            ad_id = "boost_bundle", product_id = VostleProductID.boosts_bundle, dialog_fab = boost_bundle_fab, context = AdContext.LOGIN,
            max_num_shows = 8, min_time_between_shows = eight_hours, min_account_age = twelve_hours, chance_to_show = 0.4f,
        });
        AddAd(new()
        {
            ad_id = "tower_bundle", product_id = VostleProductID.tower_bundle, dialog_fab = tower_bundle_fab, context = AdContext.LOGIN,
            max_num_shows = 8, min_num_shows = 1, min_time_between_shows = eight_hours, chance_to_show = 0.4f, min_tower_distance_reached = 1,
        });
        // No least time between shows is set here, so only the runner's between_ads keeps two of
        // them apart.
        AddAd(new()
        {
            ad_id = "nbp", product_id = VostleProductID.new_buyer_promo, dialog_fab = nbp_fab,
            context = is_far ? AdContext.BOSS_DEFEAT | AdContext.LOGIN : AdContext.BOSS_DEFEAT,
            target_player_type = PlayerType.NON_SPENDER, max_num_shows = 8, min_num_shows = 1, chance_to_show = 0.4f, max_team_quality = 12,
        });
    }

    /// <summary>The eligible offer with the highest priority; of several, any.</summary>
    private HouseAdDef? GetMostEligibleAd()
    {
        var eligible = promotion_ads.FindAll(IsEligible);
        // Watch has already stored the new context by now, so with no offer found it looks again
        // only after the context changes or is reset.
        if (eligible.Count == 0) return null;
        int highest = eligible.Max(static def => def.priority);
        return Util.Choose(eligible.FindAll(def => def.priority == highest), random);
    }

    private bool IsEligible(HouseAdDef def)
    {
        // The tower distance counts only at depth 0: depth 1 with distance 0 passes any minimum.
        var tower = Profile.data.furthest_tower_map_reached_idx;
        double now = QVTime.instance.NowSecs;
        var player = catalog_host.shop_state.purchase_history.Count > 0 ? PlayerType.SPENDER : PlayerType.NON_SPENDER;
        return def.dialog_fab != null
            && (def.target_player_type == PlayerType.NONE || def.target_player_type == player)
            && IsInContext(def.context)
            && now - Profile.data.join_date > def.min_account_age
            && Profile.data.mono_furthest_map_reached_idx.depth_idx >= def.min_dimension
            && (tower.depth_idx > 0 || tower.distance_idx >= def.min_tower_distance_reached)
            && (def.product_id == null || catalog_host.GetProductByID(def.product_id)?.IsAvailable() == true)
            && (def.max_team_quality < 0 || GetTeamQuality() <= def.max_team_quality)
            && MayShowAgain(def, now);
    }

    private bool MayShowAgain(HouseAdDef def, double now)
    {
        IReadOnlyList<double> times = History.Find(entry => entry.promotion_id == def.ad_id)?.times ?? [];
        // Show appends its times, so the last one is the latest. An offer without an entry has an
        // empty list and passes both limits.
        if (times.Count >= def.max_num_shows || times.Count > 0 && now - times[^1] < def.min_time_between_shows) return false;
        // The first min_num_shows shows skip the draw: with 1 and a chance of 0.4, the first is
        // certain and later ones depend on Roll.
        return times.Count < def.min_num_shows || Roll(def.ad_id, def.chance_to_show);
    }

    /// <summary>Draws whether an offer may show. Within one run and one situation the same offer always gets the same answer.</summary>
    private bool Roll(string ad_id, float chance)
    {
        // "ab" gives 97 * 31 + 98 = 3105. Long ids wrap around and may turn negative, which the
        // remainder below keeps within the range.
        int id = ad_id.Aggregate(0, static (sum, letter) => unchecked(sum * 31 + letter));
        // Watch looks about every second, and a fresh draw each time would soon let any offer
        // through. The seed changes only with the context or after a shown offer.
        return new SeededRandom(id % seeds + session_seed % seeds + (int)current_context + num_ads_shown_this_session).NextDouble() <= chance;
    }

    private static int GetTeamQuality()
    {
        int quality = 0;
        // Adds up the first two parties, as far as they are unlocked. An id without a monster adds
        // nothing, and a monster in both parties counts twice.
        for (int i = 0; i < 2; i++)
            if (Profile.IsPartyUnlocked(i))
                foreach (long id in Profile.GetParty(i).members)
                    if (Profile.GetCharacterInstance(id) is { } member) quality += CharacterDataHelpers.ToPowerMulti(member.def.rarity);
        return quality;
    }
}
