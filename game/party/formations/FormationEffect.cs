/*
 * Turns an owned formation into changes of fight values. The base class leaves them alone, and
 * each sealed class overrides the one method that fits its effect. The factor comes from the
 * matching helper in FormationEffectHelpers when the object is made, and the helper reads it from
 * the formation's definition. After that the overrides hand out the stored factor, or multiply the
 * attack speed by it, whoever the subject is.
 */
namespace Vostle;

/// <summary>What an active formation does in fights. Without an override it changes nothing.</summary>
public abstract class FormationEffect
{
    public virtual Damage DamageFilter(Damage damage, CharacterInstance subject) => damage;
    public virtual float GetDamageBoost(Damage damage, CharacterInstance subject) => 1;
    public virtual Damage CritDamageFilter(Damage crit_damage, CharacterInstance subject) => crit_damage;
    public virtual float GetCritDamageBoost(Damage crit_damage, CharacterInstance subject) => 1;
    public virtual float DefenseFilter(float defense, CharacterInstance subject) => defense;
    public virtual float GetDefenseBoost(CharacterInstance subject) => 1;
    public virtual float AttackSpeedFilter(float attack_speed, CharacterInstance subject) => attack_speed;
}

public sealed class FormationAttackEffect(FormationInstance formation) : FormationEffect
{
    /// <summary>
    /// Read once, so formation_def_id must be valid before the effect is made. A rare attack
    /// formation gives 1.04.
    /// </summary>
    private readonly float multiplier = FormationEffectHelpers.helpers[FormationEffectID.ATTACK].GetAttackMultiplier(formation);

    public override float GetDamageBoost(Damage damage, CharacterInstance subject) => multiplier;
}

public sealed class FormationDefenseEffect(FormationInstance formation) : FormationEffect
{
    private readonly float multiplier = FormationEffectHelpers.helpers[FormationEffectID.DEF].GetDefenseMultiplier(formation);

    public override float GetDefenseBoost(CharacterInstance subject) => multiplier;
}

public sealed class FormationCritDamageEffect(FormationInstance formation) : FormationEffect
{
    private readonly float multiplier = FormationEffectHelpers.helpers[FormationEffectID.CRIT_DMG].GetCritDamageMultiplier(formation);

    public override float GetCritDamageBoost(Damage crit_damage, CharacterInstance subject) => multiplier;
}

public sealed class FormationAttackSpeedEffect(FormationInstance formation) : FormationEffect
{
    private readonly float multiplier = FormationEffectHelpers.helpers[FormationEffectID.ATTACK_SPEED].GetAttackSpeedMultiplier(formation);

    /// <summary>
    /// Attack speed has a filter but no boost method, so the factor is applied here: 1.02 turns 1.5
    /// into 1.53.
    /// </summary>
    public override float AttackSpeedFilter(float attack_speed, CharacterInstance subject) => multiplier * attack_speed;
}
