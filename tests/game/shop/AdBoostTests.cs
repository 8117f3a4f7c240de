/*
 * Checks the boosts and milestones that a player earns by watching videos. The nested Cinema
 * stands in for the ad network: it only keeps the two callbacks, and a test calls them in the
 * order it wants. The constructor prepares the game and places the offline progress before it
 * builds the system on both, and most results are read back from the profile's Data.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class AdBoostTests : ProfileFixture
{
    private const int hour = 3600;

    private readonly OfflineProgress offline = new();
    private readonly Cinema cinema = new();
    private readonly AdBoostSystem ads;

    public AdBoostTests()
    {
        Game.Prepare();
        Templates.Place(new("offline") { offline });
        // With the last reset set to now, a Step starts no new day unless a test moves this time.
        Data.last_ad_boost_reset_time = Now;
        ads = new(cinema, offline);
    }

    private static double Now => QVTime.instance.NowSecs;

    private AdBoostable Gold => ads.GetBoostable("gold");

    [Fact]
    public void Each_video_makes_a_boost_larger_and_three_hours_longer()
    {
        for (int i = 1; i <= 5; i++)
        {
            Gold.NoteWatch();
            // The bonus grows 1.25, 1.5, 1.75, 2 and stays at 2, while the time grows on to 15 h.
            // NoteWatch itself does not ask CanBoost, so the fifth video still counts here.
            Assert.Equal((MathF.Min(2, 1 + i * 0.25f), 3f * i * hour), (ads.GetGoldBoost(), Gold.GetTimeRemaining()));
            Assert.Equal(i < 4, Gold.CanBoost());
        }
        Gold.kernel.end_time = Now - 1;
        Gold.NoteWatch();
        // The three hours are added to the old end, even though it passed a second ago, because no
        // Step has cleared it yet.
        Assert.Equal(Now - 1 + 3 * hour, Gold.GetEndTime());
        Gold.kernel.end_time = Now - 1;
        ads.Step(0);
        // Step ends the expired boost and sets its end to -1, but the count of six videos stays.
        Assert.Equal((1f, -1.0, 6), (Gold.GetCurrentBonus(), Gold.GetEndTime(), Gold.kernel.current_num_watches));
        Assert.Equal(1, ads.GetMoveSpeedBoost());
    }

    /// <summary>Hours before now at which the last day began. It is noon.</summary>
    [Theory]
    [InlineData(11.99, false)]
    [InlineData(12.02, true)]
    [InlineData(36, true)]
    [InlineData(-500, true)]
    public void A_new_day_begins_at_midnight_whatever_the_clock_has_said_before(double hours_ago, bool is_new)
    {
        Gold.NoteWatch();
        Data.last_ad_boost_reset_time = Now - hours_ago * hour;
        ads.Step(0);
        // At noon, 11.99 h ago is 36 s after midnight and 12.02 h ago is 72 s before it. A new day
        // gives back all four videos, also when the stored time lies 500 h ahead; the running
        // bonus survives in either case.
        Assert.Equal((is_new ? 4 : 3, 1.25f), (Gold.GetWatchesRemaining(), Gold.GetCurrentBonus()));
        Assert.True(Math.Abs(Data.last_ad_boost_reset_time - Now) < 12 * hour);
    }

    [Fact]
    public void All_milestones_can_be_claimed_one_after_the_other()
    {
        Build(BuildingID.BARRACKS, 0);
        while (profile.GetTotalNumCharactersInBag() < profile.GetMaxNumCharacters()) Give(CharacterPersonality.RAT);
        int bag = Data.character_inventory.Count, claims = 0;
        List<object> reports = [];
        HearReports((name, fields) =>
        {
            if (name == "complete_ad_milestone") reports.Add(fields["idx"]);
        });
        ads.on_claim += () => claims++;
        for (Data.num_ads_watched = 0; Data.num_ads_watched < 887; Data.num_ads_watched++) ads.ClaimCurrentMilestone();
        // One video is missing for the last milestone. Progress is 0.95 and not 887/888, so it is
        // not measured from the very first video.
        Assert.Equal((31, 0.95f), (claims, ads.GetCurrentMilestoneProgress()));
        Data.num_ads_watched++;
        // Only the first of these claims finds a milestone; the other two change nothing.
        for (int i = 0; i < 3; i++) ads.ClaimCurrentMilestone();
        Assert.Equal((225L, 10, 32, 0f), (Data.gems, Data.character_inventory.Count - bag, claims, ads.GetCurrentMilestoneProgress()));
        Assert.Equal(("1", "32", 32), (reports[0], reports[^1], reports.Count));
        Assert.Null(ads.GetCurrentMilestone());
        var epic = Give(CharacterPersonality.GRIFFIN);
        // Boosts multiply: 1.05 x 1.10 is 1.155, and 1 - 0.95 x 0.90 is 0.145, where adding would
        // give 1.15 and 0.15.
        Assert.Equal(1.155f, ads.GetMilestoneAtkBoost(epic), 0.0001f);
        Assert.Equal(0.145f, ads.GetMilestoneResistBoost(epic), 0.0001f);
    }

    [Theory]
    [InlineData(87, 8, 1)]
    [InlineData(88, 8, 1.05f)]
    [InlineData(477, 20, 1.05f)]
    [InlineData(478, 20, 1.155f)]
    [InlineData(888, -1, 1)]
    public void A_boost_works_once_it_is_reached_in_its_turn(int ads_watched, int claimed, float attack)
    {
        (Data.num_ads_watched, Data.last_ad_milestone_claimed) = (ads_watched, claimed);
        // The system is built after the data is set, as at a start from a saved profile. A
        // milestone whose videos are reached works before it is claimed, as index 9 does at 88.
        // With nothing claimed (-1) it is still the first one's turn, so even 888 videos bring no
        // attack.
        var now = new AdBoostSystem(cinema, offline);
        Assert.Equal(attack, now.GetMilestoneAtkBoost(Give(CharacterPersonality.GRIFFIN)), 0.0001f);
        Assert.Equal(1, now.GetMilestoneAtkBoost(Give(CharacterPersonality.CYCLOPS)));
    }

    [Fact]
    public void Milestones_say_what_they_bring()
    {
        string Describe(int idx) => ads.GetMilestone(idx)!.GetLocalizedDescription();
        Assert.Equal("5 gems", Describe(0));
        Assert.Contains("EPIC</color> monsters do 5.0% more", Describe(9));
        Assert.Contains("MASTER</color> monsters take 10.0% less", Describe(30));
        Assert.Equal("2 x Greater Dummy (EPIC)", Describe(20));
    }

    /// <summary>A network may keep silent after a failure, or tell of the end twice.</summary>
    [Theory]
    [InlineData("reward close", "True closed", 1)]
    [InlineData("close", "closed", 0)]
    [InlineData("fail", "False closed", 0)]
    [InlineData("fail close", "False closed", 0)]
    public void Time_away_is_counted_again_after_every_video(string events, string expected, int watched)
    {
        List<string> heard = [];
        ads.ShowAd("gold", was_watched => heard.Add($"{was_watched}"), () => heard.Add("closed"));
        Assert.False(offline.Enabled);
        foreach (string one in events.Split(' '))
            if (one == "close") cinema.on_close!();
            else cinema.on_reward!(one == "reward");
        // A failure ends the showing by itself, and a close after it is not passed on again. Only
        // a rewarded video counts as watched.
        Assert.Equal((true, expected, watched, watched), (offline.Enabled, string.Join(' ', heard), Data.num_ads_watched, Gold.kernel.current_num_watches));
        Assert.Equal(Now, Data.last_local_checkin_time);
    }

    private sealed class Cinema : IAdShower
    {
        public Action<bool>? on_reward;
        public Action? on_close;

        public void ShowAd(string placement_id, Action<bool> on_reward, Action on_close) => (this.on_reward, this.on_close) = (on_reward, on_close);

        public bool IsAdAvailable() => true;
    }
}
