namespace Vostle;

/// <summary>Its physical hits ignore a part of all resistance.</summary>
public sealed class Piercing : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator != character) return damage;
        float anti_resistance = GetHelper<PiercingHelper>().GetMultiplier(instance);
        if (damage.type == DamageType.PHYSICAL) damage.anti_resistance = anti_resistance;
        if (damage.secondary_type == DamageType.PHYSICAL) damage.secondary_anti_resistance = anti_resistance;
        return damage;
    }
}
