/*
 * Pairs a fixed action with a delay that can change later.
 */
namespace Vostle;

public sealed class DelayedFunction(Action fun, float delay)
{
    public readonly Action fun = fun;
    public float delay_remaining = delay;
}
