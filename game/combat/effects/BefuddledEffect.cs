namespace Vostle;

/// <summary>Turns a monster against its own side; what it does there is credited to whoever befuddled it.</summary>
public abstract class BefuddledEffect(double duration, WorldCharacter? damage_dealer, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        bool is_friend = world_character.party?.instance.members.Contains(victim.id) == true;
        if (!IsFinished() && causative_trait != TraitID.NONE && is_friend) damage.traits.Add(causative_trait);
        return damage;
    }

    public override void OnAttack(WorldCharacter target, Damage damage)
    {
        if (!IsFinished()) damage_dealer?.AttributeDamage(damage);
    }

    public override void OnFinish() => world_character.Retarget();
}
