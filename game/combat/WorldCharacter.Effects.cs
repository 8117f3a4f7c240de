/*
 * Keeps the status effects of a body and offers the hooks through which they change its numbers.
 * The attack speed, accuracy and resistance filters return their input as it is.
 */
namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>In order of arrival.</summary>
    public readonly List<StatusEffect> active_effects = [];

    /// <summary>
    /// Hands out the live list, not a copy: adding to it or removing from it inside a foreach over
    /// it throws.
    /// </summary>
    public List<StatusEffect> GetStatusEffects() => active_effects;

    public void AddEffect(StatusEffect effect, WorldCharacter? from_who) { }

    public void RemoveEffect(StatusEffect effect) { }

    /// <summary>Ends all debuffs.</summary>
    public void TakeDispell(WorldCharacter? from_who, TraitImpl trait_responsible) { }

    /// <summary>Ends all afflictions.</summary>
    public void TakeCure(WorldCharacter? from_who, TraitImpl trait_responsible) { }

    public float ApplyStatusEffectAttackSpeedFilter(float attack_speed) => attack_speed;

    public float ApplyStatusEffectAccuracyFilter(float accuracy) => accuracy;

    public float ApplyStatusEffectResistanceFilter(float resistance) => resistance;

    public List<WorldCharacter> GetStatusEffectTarget(WorldParty? party) => [];
}
