namespace Vostle;

/// <summary>Frees teammates of what afflicts them, one at a time.</summary>
public sealed class Cure() : Cleanser(StatusEffectType.AFFLICTION, helps_all: false);

public sealed class CureHelper : CleanserHelper
{
    public override float GetChance(TraitInstance instance) => 0.2f + GetAbilityFloat(0.01f, instance);
}
