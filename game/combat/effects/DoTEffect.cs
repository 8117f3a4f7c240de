using Engine;

namespace Vostle;

/// <summary>Hurts at even intervals.</summary>
public sealed class DoTEffect(
    long damage_per_stab, float duration, int num_stabs, bool immediate, DamageElement element,
    WorldCharacter? damage_dealer, Action<Damage>? on_stab, TraitID causative_trait, Sprite? override_sprite)
    : StatusEffect(StatusEffectType.AFFLICTION, true, causative_trait)
{
    public readonly long damage_per_stab = damage_per_stab;
    public readonly float duration = duration;
    public readonly int num_stabs = num_stabs;
    public readonly bool immediate = immediate;
    public readonly DamageElement element = element;
    public readonly WorldCharacter? damage_dealer = damage_dealer;
    public readonly Action<Damage>? on_stab = on_stab;
    public readonly Sprite? override_sprite = override_sprite;
    public int num_stabs_completed;
    public double stab_interval;
    public double time_elapsed;

    public static DoTEffect Create(
        long damage_per_stab, float time_between_stabs, int num_stabs, bool immediate, DamageElement element,
        WorldCharacter? damage_dealer, Action<Damage>? on_stab, TraitID causative_trait, Sprite? override_sprite) =>
        new(damage_per_stab, (immediate ? num_stabs - 1 : num_stabs) * time_between_stabs, num_stabs, immediate, element,
            damage_dealer, on_stab, causative_trait, override_sprite);
}
