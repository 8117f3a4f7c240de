/*
 * Checks that the houses standing in the village follow the building levels in the profile,
 * whether the player is present or returns later. Leaving the home chunk removes the Village
 * object and coming back makes another, so Standing, House and Look search for it anew at each
 * use. The second test compares both ways at each level.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class VillageTests : GameFixture
{
    private static IEnumerable<BuildingID> Standing => Objects.Find<Village>()!.houses.Where(static house => house.Value.IsLive).Select(static house => house.Key);

    [Fact]
    public void What_is_built_stands_at_home_at_once_and_on_the_next_visit()
    {
        PlayAtHome();
        Assert.Empty(Standing);

        Profile.LevelBuilding(BuildingID.ALTAR);
        Assert.Equal([BuildingID.ALTAR], Standing);

        Scene.world.SetChunkIdx(new(0, 1, WorldID.REGULAR), 1, false);
        host.Frame();
        Assert.Null(Objects.Find<Village>());
        Profile.LevelBuilding(BuildingID.MERCHANT);
        Scene.world.SetChunkIdx(new(0, 0, WorldID.REGULAR), 0, false);
        host.Frame();
        // MERCHANT comes first though ALTAR was built earlier, so the order of houses is not the
        // order of building.
        Assert.Equal([BuildingID.MERCHANT, BuildingID.ALTAR], Standing);
    }

    /// <summary>Whoever watches it grow sees the same houses as whoever comes home later.</summary>
    [Fact]
    public void A_house_grows_with_its_level()
    {
        PlayAtHome();
        var looks = new List<string>();
        for (int level = 1; level <= BuildingInstance.max_level; level++)
        {
            Profile.LevelBuilding(BuildingID.MERCHANT);
            // The look is read only after a second has passed, and then compared with the one
            // found after the chunk is set again.
            host.Run(1);
            (string look, float height) = (Look, House.Y);
            looks.Add(look);
            Scene.world.SetChunkIdx(new(0, 0, WorldID.REGULAR), 0, false);
            host.Frame();
            Assert.Equal((look, height), (Look, House.Y));
        }
        // Ten levels share three looks: the first seen serves four levels, the next five and the
        // last one.
        Assert.Equal([4, 5, 1], looks.CountBy(static look => look).Select(static look => look.Value));
    }

    private static SceneObject House => Objects.Find<Village>()!.houses[BuildingID.MERCHANT];

    /// <summary>Without the number of the frame.</summary>
    private static string Look => House.Get<SpriteRenderer>()!.Sprite!.Name[..^2];
}
