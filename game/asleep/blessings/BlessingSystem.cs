/*
 * Keeps the running blessings in one list, counts them down each frame and multiplies their
 * bonuses on request. Callers add a blessing, keep the returned number and use it to find or
 * remove that instance.
 */
using Engine;

namespace Vostle;

public sealed class BlessingSystem : Component, IFrame
{
    private int last_blessing_id;

    public readonly List<Blessing> active_blessings = [];

    public void Frame(float dt)
    {
        foreach (var blessing in active_blessings) blessing.Step(dt);
        // Removal waits until the loop is over, because a List must not change while foreach walks
        // it.
        active_blessings.RemoveAll(static blessing => blessing.time_remaining <= 0);
    }

    /// <summary>The id to ask for it later.</summary>
    public int AddBlessing(Blessing blessing)
    {
        active_blessings.Add(blessing);
        // The blessing gets the old count and the counter then moves on: the first is 0, the
        // second 1.
        return blessing.id = last_blessing_id++;
    }

    public Blessing? GetBlessing(int blessing_instance_id) => active_blessings.Find(blessing => blessing.id == blessing_instance_id);

    public void RemoveBlessing(int blessing_instance_id) => active_blessings.RemoveAll(blessing => blessing.id == blessing_instance_id);

    public float GetGoldBonus()
    {
        // Starting at 1 leaves amounts unchanged when nothing is active; bonuses of 2 and 1.5
        // together give 3.
        float bonus = 1;
        foreach (var blessing in active_blessings) bonus *= blessing.GetGoldBonus();
        return bonus;
    }

    public float GetSpeedBonus()
    {
        float bonus = 1;
        foreach (var blessing in active_blessings) bonus *= blessing.GetSpeedBonus();
        return bonus;
    }
}
