/*
 * Sets PiercingHelper's multiplier as anti-resistance on the magical parts of the bearer's damage.
 */
namespace Vostle;

/// <summary>Its magical hits ignore a part of all resistance.</summary>
public sealed class PiercingMagical : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator != character) return damage;
        float anti_resistance = GetHelper<PiercingHelper>().GetMultiplier(instance);
        if (damage.type == DamageType.MAGICAL) damage.anti_resistance = anti_resistance;
        // Each part is checked by itself: a physical blow with a magical second part pierces with
        // the second only.
        if (damage.secondary_type == DamageType.MAGICAL) damage.secondary_anti_resistance = anti_resistance;
        return damage;
    }
}
