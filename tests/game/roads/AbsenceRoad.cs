/*
 * Compares an absence with the game minimised to one with the game closed: gold, boosts, the
 * fusion and the monsters must come out the same. Both ways share the whole preparation and the
 * checks, and differ only in the branch that leaves the game.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The player leaves in the middle of a fight, with boosts and machines running.</summary>
public sealed class AbsenceRoad : Road
{
    /// <summary>
    /// Read anew at each use, so it follows the profile across a restart.
    /// </summary>
    private static VostleProfileData Data => Profile.data;

    private static bool IsReady(BuildingID id) => Scene.building_host.GetImpl<BuildingImpl>(id)!.IsReady();

    /// <summary>One boost lasts for six hours, the other for twelve, and a fusion for six.</summary>
    [Theory]
    [InlineData(false, 1, 148_680, 1.5f, 2, false)]
    [InlineData(true, 1, 148_680, 1.5f, 2, false)]
    [InlineData(false, 7, 693_840, 1, 2, true)]
    [InlineData(true, 7, 693_840, 1, 2, true)]
    [InlineData(false, 60, 2_378_880, 1, 1, true)]
    [InlineData(true, 60, 2_378_880, 1, 1, true)]
    public void A_minimised_game_brings_what_a_closed_one_does(bool is_closed, int hours, long gold, float gold_boost, float speed_boost, bool is_fused)
    {
        foreach (var building in BuildingHelpers.building_ids) Build(building, 10);
        PlayAtHome();
        Uncover();
        for (int i = 0; i < 2; i++) Scene.ad_boost_system!.GetBoostable("gold").NoteWatch();
        for (int i = 0; i < 4; i++) Scene.ad_boost_system!.GetBoostable("speed").NoteWatch();
        for (int i = 0; i < 2; i++) Catch();
        Profile.StartFusion(Catch(CharacterPersonality.MANTICORE), Catch(CharacterPersonality.MANTICORE));
        Press(Scene.fast_travel_ui.first_map_button);
        Assert.True(host.RunUntil(static () => IsFighting, 60));
        Profile.CheckIn();
        // Set to zero last, so that only what the absence brings is counted.
        Data.gold = 0;

        if (is_closed)
        {
            App.Quit();
            StartAgain(hours);
        }
        else host.Away(hours);
        host.Run(3);
        // The upper bound leaves 2 percent for gold earned beyond the sum, as the game plays on
        // after the return.
        Assert.InRange(Data.gold, gold, gold * 1.02);
        Assert.Equal((gold_boost, speed_boost, is_fused), (Scene.ad_boost_system!.GetGoldBoost(), Scene.ad_boost_system.GetMoveSpeedBoost(), IsReady(BuildingID.SECRET_LAB)));
        // The same number in all rows: the length of the absence adds no monsters.
        Assert.Equal(6 + 6, Data.character_inventory.Count);
    }
}
