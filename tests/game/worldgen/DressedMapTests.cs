using Engine;
using Vostle;

namespace Tests;

public class DressedMapTests
{
    private static readonly Rgba nothing = new(1, 0, 1);

    private static readonly WorldChunkIndex[] kinds =
    [
        .. SceneryStage.AllMaps().Where(static idx => idx.world_id != WorldID.TOWER || idx is { depth_idx: 0, distance_idx: 0 })
            .DistinctBy(static idx => (SceneryStage.SegmentAt(idx).biome, SceneryStage.SegmentAt(idx).chunks[0].length)),
    ];

    /// <summary>The generators outlive a change of the window, and have to notice it.</summary>
    [Fact]
    public void No_map_has_a_gap_on_any_screen()
    {
        foreach (var (screen_width, screen_height) in new[] { (540, 960), (540, 1170), (960, 960) })
        {
            using var host = Host.Headless(size: (screen_width, screen_height));
            Game.Prepare();
            var stage = new SceneryStage();
            int height = screen_height - (int)(SceneryStage.interface_height * EngineUtil.GetRootScale());
            foreach (var idx in kinds)
            {
                stage.Enter(idx);
                host.Run(0.1f);
                foreach (float share in idx.IsHome() ? [0] : new[] { 0, 0.5f, 1 })
                {
                    if (!idx.IsHome()) stage.Look(share);
                    host.Frame();
                    EngineUtil.GetMainCamera()!.Background = nothing;
                    Assert.False(host.Shot().Pixels.AsSpan(0, screen_width * height).Contains(Picture.Pixel(0xff00ff)), $"{stage.Chunk.GetBiome()} at {share}, {screen_width} x {screen_height}");
                }
            }
        }
    }

    [Fact]
    public void Every_map_of_every_world_can_be_entered_and_is_full_of_foes()
    {
        using var host = Host.Headless();
        Game.Prepare();
        var stage = new SceneryStage();
        foreach (var idx in SceneryStage.AllMaps())
        {
            stage.Enter(idx);
            host.Frame();
            Assert.NotEmpty(stage.Chunk.resident_views);
            Assert.Equal(idx.IsHome() ? 0 : (int)stage.Chunk.def.length, stage.Chunk.GetParties().Count);
        }
    }

    [Fact]
    public void At_night_a_tree_and_what_hangs_on_it_are_as_dark_as_the_rest()
    {
        using var host = Host.Headless();
        Game.Prepare();
        var stage = new SceneryStage();
        stage.Enter(new WorldChunkIndex(0, 8, WorldID.REGULAR));
        var def = new ChunkResidentDef(Templates.Get("world/forest/fabs/sticker_tree"), 97, 100, 0, -1);
        var tree = new ChunkResident(def, default).Create(stage.Chunk)!;
        host.Frame();
        var night = Daylight.On(stage.Chunk, def);
        Assert.NotEqual(Rgba.White, night);
        Assert.All(tree.GetAllInChildren<SpriteRenderer>(), part => Assert.Equal(night, part.Color));
        Assert.NotNull(tree.GetInChildren<PeelableSticker>());
    }

    [Fact]
    public void Scenery_stands_where_its_depth_says()
    {
        using var host = Host.Headless();
        Game.Prepare();
        var stage = new SceneryStage();
        stage.Enter(BiomeID.CITY);
        foreach (var (resident, view) in stage.Chunk.residents.Zip(stage.Chunk.resident_views))
        {
            var shown = view!.Get<SpriteRenderer>()!;
            int sorting = resident.def.sorting_layer;
            Assert.Equal((sorting < 0 ? Layer.Bg : Layer.Fg, sorting), (shown.Layer, shown.Order));
            Assert.Equal((resident.starting_position, resident.starting_position.Y), (view.Position, view.Z));
        }
        stage.Enter(BiomeID.FOREST_OUTPOST);
        var flag = stage.Chunk.resident_views[^1]!.Get<SpriteRenderer>()!;
        Assert.Equal((Layer.Character, -1), (flag.Layer, flag.Order));
    }

    [Theory]
    [InlineData(0, 3.325f)]
    [InlineData(5, 3.5f)]
    public void A_claimed_outpost_is_wider_since_it_has_no_enemies(int furthest_outpost, float flag_x)
    {
        using var host = Host.Headless();
        Game.Prepare();
        VostleUtil.GetProfile().data.furthest_outpost_reached_idx = new(0, furthest_outpost, WorldID.REGULAR);
        var stage = new SceneryStage();
        stage.Enter(BiomeID.FOREST_OUTPOST);
        Assert.Equal(flag_x, stage.Chunk.residents[^1].starting_position.X, 0.0001f);
    }

    /// <summary>Far things go with the camera and near ones against it, so where they stand doesn't tell what is seen.</summary>
    [Theory]
    [InlineData(BiomeID.FOREST, "tree_1", "tree_2", "sticker_tree")]
    [InlineData(BiomeID.FOREST_OUTPOST, "tree_1", "tree_2")]
    [InlineData(BiomeID.CITY, "cable_fg_1", "cable_fg_2")]
    [InlineData(BiomeID.SWAMP, "bg_tile_3")]
    [InlineData(BiomeID.UNDERWORLD, "chain_fg_2")]
    [InlineData(BiomeID.DARK_CARNIVAL_0, "bg_tile_1")]
    [InlineData(BiomeID.PIRATES_COVE_0, "bg_tile_1", "bg_tile_2")]
    public void Nobody_passes_a_map_without_its_best_sight(BiomeID biome, params string[] sights)
    {
        using var host = Host.Headless();
        Game.Prepare();
        var stage = new SceneryStage();
        for (int visit = 0; visit < 30; visit++)
        {
            stage.Enter(biome);
            bool is_seen = false;
            for (float share = 0; share <= 1 && !is_seen; share += 0.125f)
            {
                stage.Look(share);
                host.Frame();
                is_seen = stage.Chunk.residents.Zip(stage.Chunk.resident_views).Any(thing =>
                    sights.Contains(thing.First.def.template?.Name ?? thing.First.def.sprite!.Name)
                    && EngineUtil.GetMainCamera()!.ToScreen(thing.Second!.WorldPosition).X is > 0 and < Screen.DefaultWidth);
            }
            Assert.True(is_seen, $"visit {visit}");
        }
    }

    [Fact]
    public void Every_visit_is_dressed_anew()
    {
        using var host = Host.Headless();
        Game.Prepare();
        var stage = new SceneryStage();
        var visits = Enumerable.Range(0, 5).Select(_ =>
        {
            stage.Enter(BiomeID.SWAMP);
            return string.Join(' ', stage.Chunk.residents.Select(static thing => $"{thing.def.sprite?.Name}{thing.starting_position}"));
        });
        Assert.Equal(5, visits.Distinct().Count());
    }
}
