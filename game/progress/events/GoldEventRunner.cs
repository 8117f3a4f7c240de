/*
 * Gives the factor for gold: gold_multiplier, 2 unless set otherwise, while is_event_active is
 * true, else 1.
 */
using Engine;

namespace Vostle;

/// <summary>Weekends on which kills are worth more.</summary>
public sealed class GoldEventRunner : Component
{
    public float gold_multiplier = 2;
    public bool is_event_active;

    public float GetCurrentGoldEventMultiplier() => is_event_active ? gold_multiplier : 1;

    public void AddEvent(string name, DateTime start_time, DateTime end_time) { }
}
