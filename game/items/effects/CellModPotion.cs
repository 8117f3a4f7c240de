/*
 * Puts a multiplying function among a cell's modifiers on Activate, counts the time down in Step,
 * and takes the function out when the time is up. Activate has to come before the first Step, as
 * it sets the time and adds the modifier.
 */
namespace Vostle;

/// <summary>Multiplies one of the world's cells for a while. Several on one cell multiply each other.</summary>
public sealed class CellModPotion(float multiplier, float duration, Cell cell)
{
    public readonly float duration = duration;
    public readonly float multiplier = multiplier;
    public readonly Cell cell = cell;
    public float time_remaining = -1;
    public bool is_done;

    public void Activate()
    {
        time_remaining = duration;
        cell.modifiers.Add(ApplyBonus);
    }

    public float ApplyBonus(float x) => multiplier * x;

    public void Step(float dt)
    {
        time_remaining -= dt;
        if (time_remaining > 0 || is_done) return;
        // Delegates made from the same method and instance are equal, so this matches the one
        // added in Activate and not that of another potion.
        cell.modifiers.Remove(ApplyBonus);
        is_done = true;
    }

    public bool IsDone() => is_done;

    public float GetTimeRemaining() => time_remaining;

    public float GetRelativeTimeRemaining() => time_remaining / duration;
}
