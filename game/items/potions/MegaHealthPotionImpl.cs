/*
 * Heals the party fully on use and then in pulses, driven by two timers that Step counts down
 * together. One is the whole duration, the other the wait for the next pulse, and the potion is
 * done only when a pulse finds the duration used up.
 */
namespace Vostle;

/// <summary>A potion that heals the party fully, and then a little every few seconds.</summary>
public sealed class MegaHealthPotionImpl : IItemImpl
{
    public readonly float duration = 30;
    public readonly float dot_heal_amount = 0.25f;
    public readonly float time_between_pulses = 3;
    public float time_remaining;
    public float pulse_ttl;
    public bool is_done;

    public void Activate(Action<bool> on_complete)
    {
        time_remaining = duration;
        pulse_ttl = time_between_pulses;
        HealthPotionImpl.HealParty(1);
        on_complete(true);
    }

    /// <summary>The potion ends with a pulse, or the last one could be lost.</summary>
    public void Step(float dt)
    {
        time_remaining -= dt;
        // The wait is 0 until Activate sets it, so a potion that hasn't been used gives no pulses.
        if (pulse_ttl <= 0) return;
        pulse_ttl -= dt;
        if (pulse_ttl > 0) return;
        HealthPotionImpl.HealParty(BuildingBoosts.Apothecary(dot_heal_amount));
        // The wait starts afresh and the overshoot is dropped. Steps of 1 second pulse every 3
        // seconds and end at 30, after ten pulses; steps of 2 seconds pulse every 4 and end at 32,
        // after eight.
        pulse_ttl = time_between_pulses;
        if (time_remaining <= 0) is_done = true;
    }

    public bool IsDone() => is_done;

    /// <summary>
    /// Can fall below 0 for a moment, while the last pulse is still due.
    /// </summary>
    public float GetTimeRemaining() => time_remaining;

    public float GetRelativeTimeRemaining() => time_remaining / duration;

    public Dictionary<string, object> GetDescriptionParams() => new()
    {
        ["amount"] = ItemNumbers.Percent(1), ["duration"] = ItemNumbers.Text(duration),
        ["dot_heal_amount"] = ItemNumbers.Percent(dot_heal_amount), ["time_between_stabs"] = ItemNumbers.Text(time_between_pulses),
    };
}
