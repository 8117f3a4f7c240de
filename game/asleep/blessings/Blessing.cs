/*
 * Holds two bonus factors and the time they have left. BlessingSystem steps it, multiplies its
 * bonuses with the others and drops it once the time is at zero or below.
 */
namespace Vostle;

/// <summary>Makes the party faster or richer for a while.</summary>
public class Blessing(BlessingID blessing_id, float gold_bonus, float speed_bonus, float time_remaining)
{
    public readonly BlessingID blessing_id = blessing_id;
    public float gold_bonus = gold_bonus;
    public float speed_bonus = speed_bonus;
    public float time_remaining = time_remaining;
    /// <summary>
    /// AddBlessing overwrites this, so it means nothing before then.
    /// </summary>
    public int id;

    public virtual float GetGoldBonus() => gold_bonus;

    public virtual float GetSpeedBonus() => speed_bonus;

    public void Step(float dt)
    {
        if (time_remaining > 0) time_remaining -= dt;
    }
}
