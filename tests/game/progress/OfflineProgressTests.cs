using Engine;
using Vostle;

namespace Tests;

public sealed class OfflineProgressTests : GameFixture
{
    private const int hour = 3600;

    public OfflineProgressTests()
    {
        Play();
        Assert.True(host.RunUntil(static () => Scenes.Loaded.Count == 1 && QVTime.instance.NetworkNowSecs > 0, 5));
        Profile.CheckIn();
        Profile.data.gold = 0;
    }

    private void Unlock()
    {
        for (int i = 0; i < 2; i++) Catch();
    }

    [Theory]
    [InlineData(9, 0, 59_000)]
    [InlineData(25, 0, 118_000)]
    [InlineData(25, 6, 141_600)]
    [InlineData(25, 10, 198_240)]
    public void Gold_for_two_hours(int map, int merchant, long gold)
    {
        Build(BuildingID.MERCHANT, merchant);
        Assert.Equal(gold, Scene.offline_progress.GetOfflineGold(2 * hour, map));
    }

    /// <summary>Twice the gold while a video's boost ran, by the hours that it still had to go.</summary>
    [Theory]
    [InlineData(-15, 59_000)]
    [InlineData(1, 88_500)]
    [InlineData(3, 118_000)]
    public void A_boost_counts_for_as_long_as_it_ran(int hours_left, long gold)
    {
        (Profile.data.gold_ad_boost.current_bonus, Profile.data.gold_ad_boost.end_time) = (2, Profile.data.last_local_checkin_time + hours_left * hour);
        Assert.Equal(gold, Scene.offline_progress.GetOfflineGold(2 * hour, 9));
    }

    [Fact]
    public void Time_away_is_paid_once_and_up_to_twelve_hours()
    {
        Unlock();
        long before = Profile.data.gold;
        host.Away(hours: 72);
        Assert.Equal(12 * hour / 180 * 1475, Profile.data.gold - before);
        Assert.Equal(7, Profile.data.character_inventory.Count);
        long after = Profile.data.gold;
        host.Frame();
        Assert.InRange(Profile.data.gold, after, after + 1000);
    }

    /// <summary>Its screen in place of the question would leave the player without a party.</summary>
    [Fact]
    public void A_night_is_paid_without_a_word_while_the_ascent_is_asked()
    {
        Unlock();
        Scene.world_generator.BeatRegularMap(Profile, Last());
        host.Run(1);
        long before = Profile.data.gold;
        host.Away(hours: 8);
        host.Run(1);
        Assert.True(Profile.data.gold > before);
        Assert.NotNull(Objects.Find<AscentConsentScene>());

        static WorldChunk Last()
        {
            Scene.world.SetChunkIdx(new(0, Scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetWorldLength(0) - 1, WorldID.REGULAR), 1, false);
            return Scene.world.GetCurrentChunk()!;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_paused_game_earns_nothing_but_a_card_that_was_left_open_costs_nothing(bool is_card)
    {
        Unlock();
        if (is_card) Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        else Pauser.instance.Pause(true, "pause_toggle");
        host.Run(0.5f);
        Assert.True(Pauser.instance.IsPaused());
        host.Away(hours: 2);
        host.Run(1);
        Assert.Equal(is_card ? 2 * hour / 180 * 1475 : 0, Profile.data.gold, 1000.0);
        Assert.Equal(is_card, Objects.Find<OfflineProgressDialog>() != null);
    }

    [Fact]
    public void Bought_time_waits_until_it_can_be_paid()
    {
        Profile.WarpTime(hour);
        host.Run(0.1f);
        Assert.Equal(0, Profile.data.last_synced_warp_offset);
        Unlock();
        host.Run(0.1f);
        Assert.Equal(hour, Profile.data.last_synced_warp_offset);
        Assert.InRange(Profile.data.gold, hour / 180 * 1475, hour / 180 * 1475 + 1000);
    }

    [Fact]
    public void Without_network_each_minute_counts_as_presence_once()
    {
        Profile.WarpTime(hour);
        QVTime.instance.NetworkNowSecs = -1;
        QVTime.instance.network_call_ttl = 1000;
        host.Run(121);
        Assert.Equal((-1, 2), (QVTime.instance.NetworkNowSecs, Profile.data.num_failed_checkins));
    }
}
