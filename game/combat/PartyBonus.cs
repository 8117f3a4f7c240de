namespace Vostle;

/// <summary>What a fight asks about a lasting bonus of the party, for one of its monsters. Without an override it changes nothing.</summary>
public abstract class PartyBonus
{
    public virtual Damage DamageFilter(Damage damage, CharacterInstance subject) => damage;
    public virtual float GetDamageBoost(Damage damage, CharacterInstance subject) => 1;
    public virtual Damage CritDamageFilter(Damage crit_damage, CharacterInstance subject) => crit_damage;
    public virtual float GetCritDamageBoost(Damage crit_damage, CharacterInstance subject) => 1;
    public virtual float DefenseFilter(float defense, CharacterInstance subject) => defense;
    public virtual float GetDefenseBoost(CharacterInstance subject) => 1;
    public virtual float AttackSpeedFilter(float attack_speed, CharacterInstance subject) => attack_speed;
}
