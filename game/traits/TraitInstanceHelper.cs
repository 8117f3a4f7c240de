namespace Vostle;

/// <summary>The numbers of a trait, for its behaviour and for its description.</summary>
public abstract class TraitInstanceHelper
{
    private const int ability_level = 20;

    /// <summary>What fills the placeholders of the description.</summary>
    public virtual Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => [];

    public virtual float GetDamageMultiplier(TraitInstance instance) => 1;

    public virtual float GetCritChanceMultiplier(TraitInstance instance) => 1;

    public virtual float GetCritDamageMultiplier(TraitInstance instance) => 1;

    public virtual long GetHealBonus(TraitInstance trait, CharacterInstance character) => 0;

    /// <summary>What is innate counts as the highest level.</summary>
    public float GetAbilityFloat(float amount_per_level, TraitInstance instance) =>
        (instance.level == -1 ? ability_level : instance.level) * amount_per_level;

    /// <summary>From the start value at level 1 to the end value at level 20.</summary>
    public float GetBalancedAbilityFloat(float ability_value, TraitInstance instance, float start_value, float end_value) =>
        instance.level == -1 ? ability_value : start_value + (end_value - start_value) * ((instance.level - 1) / 19f);
}
