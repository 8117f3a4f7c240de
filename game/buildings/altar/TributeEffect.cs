namespace Vostle;

/// <summary>The bonus of a claimed tribute, the same for every monster of the party.</summary>
public abstract class TributeEffect
{
    public virtual float GetDamageBoost(Damage damage, CharacterInstance subject) => 1;

    public virtual float GetCritDamageBoost(Damage crit_damage, CharacterInstance subject) => 1;

    public virtual float GetDefenseBoost(CharacterInstance subject) => 1;

    public virtual float AttackSpeedFilter(float attack_speed, CharacterInstance subject) => attack_speed;
}
