namespace Vostle;

/// <summary>Hurts at once, and again with every attack of its victim.</summary>
public sealed class BleedingEffect(
    double duration, float first_stab_multiplier, float self_stab_multiplier, Action<Damage>? on_stab, WorldCharacter? damage_dealer, TraitID causative_trait)
    : StatusEffect(StatusEffectType.AFFLICTION, true, causative_trait)
{
    public readonly double duration = duration;
    public readonly float first_stab_multiplier = first_stab_multiplier;
    public readonly float self_stab_multiplier = self_stab_multiplier;
    public readonly Action<Damage>? on_stab = on_stab;
    public readonly WorldCharacter? damage_dealer = damage_dealer;
    public double elapsed;
}
