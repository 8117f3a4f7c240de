/*
 * Runs an evening, a night away and an immediate return, and compares gold, monsters and map
 * across the restarts. The two cases differ in how the evening ends: through App.Quit, or with
 * nothing but the last save to rely on. Summary and Monsters read the live game, so what is to be
 * compared is copied before the next StartAgain.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The player leaves in the middle of a fight and comes back on the next day.</summary>
public sealed class TomorrowRoad : Road
{
    private const float until_saved = 3, until_noted_as_present = 65;

    private static OfflineProgressDialog? Summary => Objects.Find<OfflineProgressDialog>();

    private static List<(long, long)> Monsters => [.. Profile.data.character_inventory.Select(static monster => (monster.id, monster.level))];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_night_away_is_paid_once_and_nothing_is_lost(bool is_killed)
    {
        PlayAtHome();
        host.Run(until_noted_as_present);
        for (int i = 0; i < 3; i++) Catch(level: 5);
        Press(Scene.fast_travel_ui.first_map_button);
        Reach("in the middle of a fight", static () => Map.parties.Any(party => party.GetViewMembers().Any(one => one.instance.hp < one.GetMaxHP())), 60);
        // A killed game gets no call to quit, so it runs three seconds longer for a save to
        // happen.
        if (is_killed) host.Run(until_saved);
        else App.Quit();
        var (gold, monsters, map) = (Profile.data.gold, Monsters, Profile.data.furthest_map_reached_idx);

        StartAgain(hours: 10);
        Reach("what the night has brought", static () => Summary != null && !HasLoadingPicture, 20);
        Assert.Superset(monsters.ToHashSet(), Monsters.ToHashSet());
        Assert.Equal(map, Profile.data.furthest_map_reached_idx);
        long paid = Profile.data.gold - gold;
        // Ten hours are 36,000 seconds; the gold may be off by up to 1000 either way.
        Assert.Equal(Scene.offline_progress.GetOfflineGold(10 * 3600, map.distance_idx), paid, 1000.0);
        Press(Summary!.close_button);
        App.Quit();

        StartAgain(hours: 0);
        Play(5);
        Station("no second summary");
        Assert.Null(Summary);
        // No time away must pay nothing, so this comparison is exact.
        Assert.Equal(gold + paid, Profile.data.gold);
    }
}
