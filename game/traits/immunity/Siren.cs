namespace Vostle;

/// <summary>Its hits ignore all resistance, and it can't be turned against its own party.</summary>
public sealed class Siren : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character) damage.anti_resistance = damage.secondary_anti_resistance = 1;
        return damage;
    }

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => effect is not BefuddledEffect;
}

public sealed class SirenHelper : TraitInstanceHelper;
