using Engine;

namespace Tests;

/// <summary>Gives the draws that a test wants, from 0 to below 1; the last one stays.</summary>
internal sealed class SteeredRandom(params double[] draws) : RandomSource
{
    public int Drawn { get; private set; }

    public override double NextDouble() => draws[Math.Min(Drawn++, draws.Length - 1)];
}
