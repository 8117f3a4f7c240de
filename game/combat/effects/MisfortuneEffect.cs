namespace Vostle;

/// <summary>Every hit hurts more, and the end hurts most.</summary>
public sealed class MisfortuneEffect(float duration, float damage_multi, float expiry_stab_multi, WorldCharacter? damage_dealer, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly float duration = duration;
    public readonly float damage_multi = damage_multi;
    public readonly float expiry_stab_multi = expiry_stab_multi;
    public readonly WorldCharacter? damage_dealer = damage_dealer;
    public double elapsed;
}
