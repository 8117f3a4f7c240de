namespace Vostle;

/// <summary>A monster's last hits, to tell how hard it strikes.</summary>
public sealed class RecentHits
{
    /// <summary>Hits that are kept, and those that make an average.</summary>
    private const int most = 10, enough = 4;

    private readonly Queue<float> recent_outgoing_damage = [];

    public void Note(Damage damage)
    {
        recent_outgoing_damage.Enqueue(damage.GetTotal());
        if (recent_outgoing_damage.Count > most) recent_outgoing_damage.Dequeue();
    }

    /// <summary>The average hit, or the base damage while there are too few.</summary>
    public float GetAverage(Damage base_damage) =>
        recent_outgoing_damage.Count < enough ? MathF.Truncate(base_damage.GetTotal()) : recent_outgoing_damage.Average();
}
