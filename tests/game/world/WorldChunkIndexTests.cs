/*
 * Pins how a place in the game, made of dimension, distance and world, is ordered, shown, hashed
 * and stored as JSON. The tests work on plain values and need no running game. Saved profiles and
 * sorted comparisons depend on these exact results.
 */
using System.Text.Json;
using Vostle;

namespace Tests;

public class WorldChunkIndexTests
{
    [Fact]
    public void Order_is_world_then_dimension_then_distance()
    {
        // Neighbours differ so that the stronger part decides: distance 124 comes before dimension
        // 1 at distance 0, and that before the tower at dimension 0.
        WorldChunkIndex[] ascending =
        [
            new(0, 99, WorldID.REGULAR), new(0, 124, WorldID.REGULAR), new(1, 0, WorldID.REGULAR),
            new(0, 0, WorldID.TOWER), new(0, 5, WorldID.TOWER), new(0, 0, WorldID.DREAMWORLD_II),
        ];
        for (int i = 1; i < ascending.Length; i++)
        {
            Assert.True(ascending[i - 1] < ascending[i] && ascending[i] > ascending[i - 1]);
            Assert.Equal(-1, WorldChunkIndex.Compare(ascending[i - 1], ascending[i]));
        }
        Assert.True(new WorldChunkIndex(0, 5, WorldID.TOWER) == new WorldChunkIndex(0, 5, WorldID.TOWER));
    }

    /// <summary>
    /// Text counts from one and names the dimension only above the first: (2, 0) is "3|1". Home is
    /// distance 0 of the regular world, in later dimensions too.
    /// </summary>
    [Theory]
    [InlineData(0, 4, WorldID.REGULAR, "5", false)]
    [InlineData(2, 0, WorldID.REGULAR, "3|1", true)]
    [InlineData(1, 0, WorldID.TOWER, "2|1", false)]
    [InlineData(-1, 0, WorldID.TOWER, "1", false)]
    public void Text_and_home(int depth, int distance, WorldID world, string text, bool is_home)
    {
        var idx = new WorldChunkIndex(depth, distance, world);
        Assert.Equal((text, is_home), (idx.ToString(), idx.IsHome()));
    }

    /// <summary>
    /// The exact numbers fix the formula; overflow must wrap around and not throw.
    /// </summary>
    [Fact]
    public void The_hash_wraps()
    {
        Assert.Equal(-559056843, default(WorldChunkIndex).GetHashCode());
        Assert.Equal(1648081095, new WorldChunkIndex(1, 0, WorldID.TOWER).GetHashCode());
    }

    /// <summary>
    /// Null and missing members give zeros. Unknown members are skipped whole, so the nested depth
    /// 9 must not leak into the result.
    /// </summary>
    [Theory]
    [InlineData("null", 0, 0, 0)]
    [InlineData("{}", 0, 0, 0)]
    [InlineData("{\"distance_idx\":7}", 0, 7, 0)]
    [InlineData("{\"x\":{\"depth_idx\":9},\"depth_idx\":1,\"distance_idx\":24,\"world_id\":3}", 1, 24, 3)]
    public void Reads_what_is_there(string text, int depth, int distance, int world) =>
        Assert.Equal(new(depth, distance, (WorldID)world), JsonSerializer.Deserialize<WorldChunkIndex>(text));

    /// <summary>
    /// Wrong kinds, a number beyond int and a cut-off text must end in the same exception type, so
    /// that callers need to catch only one.
    /// </summary>
    [Theory]
    [InlineData("5")]
    [InlineData("[]")]
    [InlineData("{\"depth_idx\":\"far\"}")]
    [InlineData("{\"depth_idx\":99999999999}")]
    [InlineData("{\"depth_idx\"")]
    public void Anything_else_is_an_error_of_the_reader(string text) =>
        Assert.Throws<JsonException>(() => JsonSerializer.Deserialize<WorldChunkIndex>(text));

    /// <summary>
    /// The world is written as its number, not its name, matching the last row that is read above.
    /// </summary>
    [Fact]
    public void Is_written_as_three_numbers() =>
        Assert.Equal("{\"depth_idx\":1,\"distance_idx\":24,\"world_id\":3}",
            JsonSerializer.Serialize(new WorldChunkIndex(1, 24, WorldID.PIRATES_COVE)));
}
