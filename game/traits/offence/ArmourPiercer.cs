/*
 * Gives its bearer's hits the helper's anti-resistance. Main and secondary parts are checked apart
 * against the constructor's type, so one, both or neither may get it.
 */
namespace Vostle;

/// <summary>Its hits of one type ignore a part of all resistance.</summary>
public abstract class ArmourPiercer(DamageType type) : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator != character) return damage;
        float anti_resistance = GetHelper<PiercingHelper>().GetMultiplier(instance);
        if (damage.type == type) damage.anti_resistance = anti_resistance;
        if (damage.secondary_type == type) damage.secondary_anti_resistance = anti_resistance;
        return damage;
    }
}
