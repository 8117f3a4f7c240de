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
    return 0;
}

// Days, seeds, how many seconds the bot plays three times a day (28800 leaves no time away), and the first seed.
if (args is ["play", var days, var seeds, .. var rest])
    return Endurance.Run(int.Parse(days), int.Parse(seeds), rest is [var length, ..] ? int.Parse(length) : 900, rest is [_, var first] ? int.Parse(first) : 1) ? 0 : 1;

// All of them, unless some are named: --filter *Sprites*
BenchmarkSwitcher.FromAssembly(typeof(MeasuredAttribute).Assembly).Run(args.Length > 0 ? args : ["--filter", "*"]);
return 0;
