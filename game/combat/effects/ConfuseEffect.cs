namespace Vostle;

/// <summary>The victim attacks itself.</summary>
public sealed class ConfuseEffect(double duration, WorldCharacter? damage_dealer, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly double duration = duration;
    public readonly WorldCharacter? damage_dealer = damage_dealer;
    public double elapsed;
}
