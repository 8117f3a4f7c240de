namespace Vostle;

/// <summary>Drains the victim for the party of who cast it.</summary>
public sealed class EctoplasmEffect(
    float duration, float time_between_stabs, float drain_multi, float heal_multi, float speed_multi, WorldCharacter? damage_dealer, TraitID causative_trait)
    : StatusEffect(StatusEffectType.AFFLICTION, false, causative_trait)
{
    public readonly float duration = duration;
    public readonly float time_between_stabs = time_between_stabs;
    public readonly float drain_multi = drain_multi;
    public readonly float heal_multi = heal_multi;
    public readonly float speed_multi = speed_multi;
    public readonly WorldCharacter? damage_dealer = damage_dealer;
    public double time_elapsed;
    public float next_stab_ttl;
}
