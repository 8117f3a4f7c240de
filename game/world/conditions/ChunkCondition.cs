namespace Vostle;

/// <summary>A rule that changes the blows on one map.</summary>
public abstract class ChunkCondition
{
    public virtual Damage DamageFilter(Damage damage, CharacterInstance subject) => damage;
}
