/*
 * Turns a formation into a bonus for fights. Each sealed class looks up the helper for its kind of
 * effect, asks it for a multiplier and returns that from the PartyBonus hook it overrides. The
 * multiplier is read once, while the object is built, so the object must be rebuilt to notice a
 * later change of the formation.
 */
namespace Vostle;

/// <summary>What an active formation does in fights.</summary>
public abstract class FormationEffect : PartyBonus;

public sealed class FormationAttackEffect(FormationInstance formation) : FormationEffect
{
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
    /// Returns the changed speed itself, while the other effects return only their multiplier and
    /// leave applying it to the caller.
    /// </summary>
    public override float AttackSpeedFilter(float attack_speed, CharacterInstance subject) => multiplier * attack_speed;
}
