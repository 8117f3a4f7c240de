namespace Vostle;

/// <summary>All critical hits of the party are worse.</summary>
public sealed class LaserSight : TraitImpl
{
    public override Damage CritDamageFilter(Damage crit_damage, CharacterInstance interrogator)
    {
        crit_damage.amount *= GetHelper<LaserSightHelper>().GetCritDamageMultiplier(instance);
        return crit_damage;
    }
}
