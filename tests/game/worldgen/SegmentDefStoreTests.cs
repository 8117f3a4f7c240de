using Vostle;

namespace Tests;

public class SegmentDefStoreTests
{
    private static readonly WorldSegmentDefStore tower = new TowerSegmentDefStore();

    public static TheoryData<WorldSegmentDefStore> Stores =>
    [
        new RegularSegmentDefStore(), new RegularSegmentDefStore2(), new TowerSegmentDefStore(), new DarkCarnivalSegmentDefStore(),
        new PiratesCoveSegmentDefStore(), new BizarroWorldSegmentDefStore(), new DreamworldIISegmentDefStore(),
    ];

    [Theory]
    [MemberData(nameof(Stores))]
    public void Every_map_but_home_has_enemies_of_one_source(WorldSegmentDefStore store)
    {
        foreach (var chunk in store.dimensions.SelectMany(segments => segments).SelectMany(segment => segment.chunks))
        {
            int sources = chunk.parties.Count + chunk.tribes.Count + chunk.alliances.Count;
            Assert.Equal(chunk.biome == BiomeID.INTRO ? 0 : 1, sources);
            Assert.Equal(BiomeIDHelpers.IsBoss(chunk.biome) || chunk.biome.ToString().StartsWith("TOWER_"), chunk.parties.Count == 1);
            Assert.Equal(chunk.biome.ToString().EndsWith("_OUTPOST"), chunk.is_outpost);
        }
    }

    [Fact]
    public void The_tower_has_a_biome_for_each_floor_and_stronger_enemies_in_each_dimension()
    {
        Assert.Equal(Enumerable.Range((int)BiomeID.TOWER_0, 60), tower.dimensions.SelectMany(floors => floors).Select(floor => (int)floor.biome));
        for (int depth = 0; depth < 3; depth++)
            foreach (var member in tower.dimensions[depth].SelectMany(floor => floor.chunks[0].parties[0]))
                Assert.Equal(depth * 2, CharacterSpecializationDefStore.Get(member).fusion_level);

        Assert.Equal(BiomeID.TOWER_47, tower.GetSegmentDefForIdx(new(5, 7, WorldID.TOWER))?.biome);
        Assert.Equal(107, tower.GetAbsoluteIdx(new(5, 7, WorldID.TOWER)));
        Assert.Equal(int.MaxValue, tower.GetNextOutpostIdx(new(0, 0, WorldID.TOWER)));
    }

    [Theory]
    [InlineData(WorldID.DARK_CARNIVAL, typeof(DarkCarnivalSegmentDefStore), 2)]
    [InlineData(WorldID.PIRATES_COVE, typeof(PiratesCoveSegmentDefStore), 1)]
    [InlineData(WorldID.BIZARRO_WORLD, typeof(BizarroWorldSegmentDefStore), 1)]
    [InlineData(WorldID.DREAMWORLD_II, typeof(DreamworldIISegmentDefStore), 1)]
    public void An_event_world_ends_each_dimension_with_its_own_boss(WorldID world, Type type, int members)
    {
        var store = (WorldSegmentDefStore)Activator.CreateInstance(type)!;
        for (int depth = 0; depth < 3; depth++)
        {
            Assert.Equal(
                [$"{world}_0", $"{world}_0", $"{world}_1", $"{world}_1", $"{world}_BOSS_{depth}", null],
                new[] { 0, 23, 24, 48, 49, 50 }.Select(distance => store.GetSegmentDefForIdx(new(depth, distance, world))?.biome.ToString()));
            Assert.Equal(world.ToString(), store.GetSegmentDefForIdx(new(depth, 30, world))!.chunks[0].alliances[0].ToString());

            var bosses = store.GetSegmentDefForIdx(new(depth, 49, world))!.chunks[0].parties[0].Select(CharacterSpecializationDefStore.Get).ToArray();
            Assert.Equal(members, bosses.Length);
            Assert.All(bosses, boss => Assert.Equal(depth * 2, boss.fusion_level));
            Assert.All(bosses, boss => Assert.Equal(world.ToString(), CharacterDefStore.Get(boss.personality).alliance.ToString()));
        }
    }
}
