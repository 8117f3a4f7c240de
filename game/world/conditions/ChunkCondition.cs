namespace Vostle;

/// <summary>A rule that holds on one map.</summary>
public abstract class ChunkCondition
{
    public virtual Damage DamageFilter(Damage damage, CharacterInstance subject) => damage;
}
