/*
 * Marks its bearer's damage as unavoidable in DamageFilter, and passes other characters' damage on
 * unchanged.
 */
namespace Vostle;

/// <summary>Never misses, and nobody avoids it.</summary>
public sealed class DeadlyAim : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character) damage.is_unavoidable = true;
        return damage;
    }
}
