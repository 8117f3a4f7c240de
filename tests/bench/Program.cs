using Bench;
using BenchmarkDotNet.Running;
using Tests;

if (args is ["fights", var count])
{
    const int fights_a_seed = 250;
    for (int seed = 0; seed * fights_a_seed < int.Parse(count); seed++)
    {
        using var stage = new RandomFights();
        int ended = stage.Run(seed, fights_a_seed, 20, 1, 60, 2_000, 1_000_000_000_000);
        Console.WriteLine($"Seed {seed}: {fights_a_seed} fights, {ended} decided within 20 seconds");
    }
    return;
}

// All of them, unless some are named: --filter *Sprites*
BenchmarkSwitcher.FromAssembly(typeof(MeasuredAttribute).Assembly).Run(args.Length > 0 ? args : ["--filter", "*"]);
