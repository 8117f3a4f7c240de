namespace Vostle;

/// <summary>Frees teammates of stuns and curses, one at a time.</summary>
public sealed class Dispell() : Cleanser(StatusEffectType.DEBUFF, helps_all: false);

public sealed class DispellHelper : CleanserHelper
{
    public override float GetChance(TraitInstance instance) => 0.2f + GetAbilityFloat(0.01f, instance);
}
