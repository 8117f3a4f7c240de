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

// Days, seeds, how many seconds the bot plays three times a day (28800 leaves no time away), the first seed, and from which day's save to go on.
if (args is ["play", .. var rest])
{
    int Read(int i, int usual) => rest.Length > i ? int.Parse(rest[i]) : usual;
    return Endurance.Run(Read(0, 30), Read(1, 1), Read(2, 900), Read(3, 1), Read(4, 0)) ? 0 : 1;
}

// All of them, unless some are named: --filter *Sprites*
BenchmarkSwitcher.FromAssembly(typeof(MeasuredAttribute).Assembly).Run(args.Length > 0 ? args : ["--filter", "*"]);
return 0;
