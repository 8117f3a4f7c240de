namespace Vostle;

/// <summary>Attacks a certain place of the enemy party.</summary>
public abstract class PreferTarget : TraitImpl
{
    public readonly Dictionary<long, int> party_idx_cache = [];
    public int preferred_idx = 1;

    public abstract float GetChance();
}
