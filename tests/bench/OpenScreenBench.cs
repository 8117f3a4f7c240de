/*
 * Measures host frames while one test scene, found by its name in the game's assembly, stands
 * open.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>One frame of the game behind an open screen.</summary>
[Measured]
public class OpenScreenBench
{
    private Host host = null!;

    [Params("ChooseSeveral", "DropCard", "QuickSlots", "TowerEntry")]
    public string Screen { get; set; } = "";

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless();
        Game.Prepare();
        // Single throws if no scene or more than one has the name, so a renamed scene fails in
        // Setup.
        SceneTest.AllIn(typeof(Game).Assembly).Single(scene => scene.Name == Screen).Open();
        host.Run(5);
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    [Benchmark] public void Frame() => host.Frame();
}
