using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>One frame of a party that hops along: it allocates nothing.</summary>
[Measured]
public class WalkBench
{
    private Host host = null!;

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless();
        new Arena().Join(4, Enumerable.Range(0, 5).Select(static _ => Arena.Make(CharacterPersonality.WARRIOR))).Move(1);
        host.Run(5);
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    [Benchmark] public void Frame() => host.Frame();
}
