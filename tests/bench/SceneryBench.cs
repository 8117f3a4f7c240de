using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>A map is dressed within the one frame in which it is entered: 16 ms for everything.</summary>
[Measured]
public class SceneryBench
{
    private Host host = null!;
    private SceneryStage stage = null!;

    [Params(BiomeID.FOREST, BiomeID.CITY, BiomeID.SWAMP, BiomeID.UNDERWORLD, BiomeID.TOWER_0, BiomeID.DARK_CARNIVAL_0, BiomeID.PIRATES_COVE_0, BiomeID.DREAMWORLD_II_0)]
    public BiomeID Biome { get; set; }

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless();
        Game.Prepare();
        stage = new();
        stage.Enter(Biome);
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    /// <summary>Takes the old scenery away, as the next map does.</summary>
    [Benchmark]
    public int Dress()
    {
        var views = stage.Chunk.resident_views;
        foreach (var view in views) Pool.Return(view);
        views.Clear();
        stage.Chunk.GenerateScenery();
        host.Frame();
        return views.Count;
    }
}
