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
        Assert.Equal([BuildingID.MERCHANT, BuildingID.ALTAR], Standing);
    }
}
