/*
 * Measures one host frame while two parties of five, built from the same five trait pairs, stand
 * against each other. Setup lets the fight run before the measurement, so joining and placing the
 * parties stay out of the numbers.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;
using static Vostle.TraitID;

namespace Bench;

/// <summary>One frame of two full parties. While they only wait for their next swings, it allocates nothing.</summary>
[InProcess]
[MemoryDiagnoser]
public class FightFrameBench
{
    private static readonly TraitID[][] traits = [[TAUNT, STEELY], [VENOMOUS, SLIME], [HEALING_AURA, HEALER], [BURN, STAFF_BASH], [FOCUS, HEAVY_HITTER]];

    private Host host = null!;

    [Params(false, true)]
    public bool Swings { get; set; }

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless();
        var arena = new Arena();
        arena.Join(4, Party());
        arena.Oppose(5, Party());
        host.Run(5);
    }

    private CharacterInstance[] Party() => [.. traits.Select(learned =>
    {
        var monster = Arena.Make(CharacterPersonality.WARRIOR, 30);
        monster.traits.AddRange(learned.Select(static trait => new TraitInstance(TraitDefStore.Get(trait), 5)));
        // About 9.2e15 hit points keep everybody standing however many frames are measured, and
        // leave a factor of 1000 before a long overflows.
        monster.hp = monster.max_hp = long.MaxValue / 1000;
        // Only the attack speed sets the waiting case apart; traits and hit points stay equal, so
        // the two results can be compared.
        if (!Swings) monster.atk_spd = 0;
        return monster;
    })];

    [GlobalCleanup] public void Close() => host.Dispose();

    [Benchmark] public void Frame() => host.Frame();
}
