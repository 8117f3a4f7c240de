/*
 * Carries a level together with its HP multiplier, both freely writable.
 */
namespace Vostle;

public sealed class Difficulty
{
    public long level;
    public double hp_multi;
}
