using Engine;
using Vostle;

namespace Tests;

public sealed class PlacementTests : HostFixture
{
    private static ChunkResidentDef Picture(int width, int layer = 0, string name = "") =>
        new(new Sprite { Name = name, Texture = new(1, 1, [0]), Width = width, Height = 10 }, layer, 0);

    private static List<ChunkResident> Lay(Placement row, float width) => row(default, width, new CryptoRandom());

    private static float Left(ChunkResident thing) => thing.starting_position.X - thing.def.w / 200;

    private static float Right(ChunkResident thing) => thing.starting_position.X + thing.def.w / 200;

    [Theory]
    [InlineData(1.239f, 1.23f)]
    [InlineData(-0.567f, -0.56f)]
    [InlineData(1.4f + 1.4f + 1.4f + 0.7f, 4.9f)]
    public void Places_are_whole_pixels(float x, float expected) => Assert.Equal(expected, ChunkGeneratorFuns.PixelAlign(new(x, 0)).X, 0.0001f);

    [Theory]
    [InlineData(-101, -1)]
    [InlineData(-90, -0.8905)]
    [InlineData(0, 0.004975)]
    [InlineData(100, 1)]
    public void Far_layers_follow_the_camera(int layer, double multi) => Assert.Equal(multi, ChunkGeneratorFuns.LayerIdxToMulti(layer), 0.0001);

    [Theory]
    [InlineData(10, true, 6)]
    [InlineData(10, false, 5)]
    [InlineData(1, false, 1)]
    public void Cells_fill_the_width(float width, bool full_coverage, int cells) =>
        Assert.Equal(cells, Lay(ChunkGeneratorFuns.GetSliceDistributionFun(1.99f, 1, 0, 0, 0, 0, [Picture(200)], full_coverage), width).Count);

    [Fact]
    public void A_thing_lies_somewhere_in_its_cell()
    {
        // Left empty; then filled, a quarter across and half up.
        CryptoRandom.StandIn = new SteeredRandom(0.9, 0.1, 0.25, 0.5);
        var thing = Assert.Single(Lay(ChunkGeneratorFuns.GetSliceDistributionFun(1, 0.5f, 1, 2, -0.5f, 0.5f, [Picture(40)], false), 2));
        Assert.Equal(0.95f, thing.starting_position.X, 0.001f);
        Assert.Equal(1.5f, thing.starting_position.Y, 0.001f);
    }

    [Fact]
    public void A_fence_has_both_ends_and_may_grow_to_the_left()
    {
        ChunkResidentDef left = Picture(20), middle = Picture(100), right = Picture(30);
        Placement Fence(bool left_to_right) => ChunkGeneratorFuns.Get3SliceGenerator(left, [middle], right, 1, false, left_to_right);
        Assert.Equal([left, right], Lay(Fence(true), 0.3f).Select(static piece => piece.def));

        var fence = Lay(Fence(false), 2.6f);
        Assert.Equal([right, middle, middle, left], fence.Select(static piece => piece.def));
        Assert.Equal(0, Right(fence[0]), 0.0001f);
        for (int i = 1; i < fence.Count; i++) Assert.InRange(Right(fence[i]) - Left(fence[i - 1]), 0.005f, 0.0201f);
    }

    [Fact]
    public void Spaced_things_keep_within_the_width_or_cover_it()
    {
        ChunkResidentDef[] kinds = [Picture(40), Picture(70), Picture(100)];
        for (int i = 0; i < 100; i++)
        {
            float width = EngineRandom.Range(1f, 9f);
            Assert.All(Lay(ChunkGeneratorFuns.GetSpacedObjectsFun([.. kinds], 0.7f, 0, 0.5f, 0, false), width), thing => Assert.True(Right(thing) <= width + 0.001f));

            var wall = Lay(ChunkGeneratorFuns.GetSpacedObjectsFun([.. kinds], 1, -0.01f, -0.01f, 0, true), width);
            Assert.True(Right(wall[^1]) >= width - 0.011f);
            for (int k = 1; k < wall.Count; k++) Assert.InRange(Right(wall[k - 1]) - Left(wall[k]), 0.005f, 0.0201f);
            foreach (var round in wall.Chunk(kinds.Length)) Assert.Equal(round.Length, round.DistinctBy(static thing => thing.def).Count());
        }
    }

    [Fact]
    public void A_picture_one_pixel_wide_still_ends_its_row()
    {
        var thin = Picture(1);
        Assert.NotEmpty(Lay(ChunkGeneratorFuns.GetSliceDistributionFun(thin.w / 100 - 0.01f, 1, 0, 0, 0, 0, [thin], true), 1));
        Assert.NotEmpty(Lay(ChunkGeneratorFuns.Get3SliceGenerator(thin, [thin], thin, 0, true, true), 1));
        Assert.NotEmpty(Lay(ChunkGeneratorFuns.GetSpacedObjectsFun([thin], 1, -0.01f, -0.01f, 0, true), 1));
    }

    [Fact]
    public void A_wall_has_one_or_two_fences_and_nothing_to_peel_on_the_second()
    {
        ChunkResidentDef end = Picture(10, name: "end"), sticker = new(new Template("sticker", static () => new("")), 22, 22, 0, 0);
        var wall = ChunkGeneratorFuns.GetFencedWallGenerator(new()
        {
            left_wall = Picture(20), middle_walls = [Picture(100)], right_wall = Picture(20),
            left_fence = end, middle_fence = Picture(60), right_fence = end, notice_defs = [Picture(20), sticker], y_offset = 0.84f,
        });
        var fences = new HashSet<int>();
        for (int i = 0; i < 300; i++)
        {
            var placed = Lay(wall, 12);
            var ends = placed.Where(piece => piece.def == end).Select(static piece => piece.starting_position.X).Order().ToList();
            fences.Add(ends.Count / 2);
            if (ends.Count == 4) Assert.DoesNotContain(placed, notice => notice.def == sticker && notice.starting_position.X > ends[2]);
        }
        Assert.Equal([1, 2], fences.Order());
    }
}
