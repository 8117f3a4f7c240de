namespace Vostle;

/// <summary>The victim's party feels its wounds.</summary>
public sealed class VoodooDollEffect(float duration, float damage_multi, WorldCharacter? damage_dealer, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly float duration = duration;
    public readonly float damage_multi = damage_multi;
    public readonly WorldCharacter? damage_dealer = damage_dealer;
    public double elapsed;
}
