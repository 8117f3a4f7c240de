/*
 * Turns tributes into bonuses for the party. Each class fetches its multiplier once, when it is
 * made, from the helper for its kind of effect, and returns it through the one PartyBonus method
 * it overrides, whoever the subject is.
 */
namespace Vostle;

/// <summary>The bonus of a claimed tribute, the same for every monster of the party.</summary>
public abstract class TributeEffect : PartyBonus;

public sealed class TributeAttackEffect(TributeDef tribute) : TributeEffect
{
    /// <summary>
    /// The helper is chosen by this class and not by tribute.effect_id, so the caller must pass a
    /// tribute of the matching effect. The other classes rely on the same.
    /// </summary>
    private readonly float multiplier = TributeEffectHelpers.helpers[TributeEffectID.ATTACK].GetAttackMultiplier(tribute);

    public override float GetDamageBoost(Damage damage, CharacterInstance subject) => multiplier;
}

public sealed class TributeDefenseEffect(TributeDef tribute) : TributeEffect
{
    private readonly float multiplier = TributeEffectHelpers.helpers[TributeEffectID.DEF].GetDefenseMultiplier(tribute);

    public override float GetDefenseBoost(CharacterInstance subject) => multiplier;
}

public sealed class TributeCritDamageEffect(TributeDef tribute) : TributeEffect
{
    private readonly float multiplier = TributeEffectHelpers.helpers[TributeEffectID.CRIT_DMG].GetCritDamageMultiplier(tribute);

    public override float GetCritDamageBoost(Damage crit_damage, CharacterInstance subject) => multiplier;
}

public sealed class TributeAttackSpeedEffect(TributeDef tribute) : TributeEffect
{
    private readonly float multiplier = TributeEffectHelpers.helpers[TributeEffectID.ATTACK_SPEED].GetAttackSpeedMultiplier(tribute);

    /// <summary>
    /// Unlike the other bonuses this receives the value itself and returns it changed: a speed of 2
    /// with a multiplier of 1.02 becomes 2.04.
    /// </summary>
    public override float AttackSpeedFilter(float attack_speed, CharacterInstance subject) => multiplier * attack_speed;
}
