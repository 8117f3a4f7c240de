namespace Vostle;

/// <summary>How hard a monster has struck lately.</summary>
public sealed class RecentHits
{
    private const int most = 10, enough = 4;

    private readonly Queue<float> recent_outgoing_damage = [];

    public void Note(Damage damage)
    {
        recent_outgoing_damage.Enqueue(damage.GetTotal());
        if (recent_outgoing_damage.Count > most) recent_outgoing_damage.Dequeue();
    }

    /// <summary>The base damage counts as long as it has hardly struck.</summary>
    public float GetAverage(Damage base_damage) =>
        recent_outgoing_damage.Count < enough ? MathF.Truncate(base_damage.GetTotal()) : recent_outgoing_damage.Average();
}
