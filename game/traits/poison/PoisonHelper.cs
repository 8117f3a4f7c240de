/*
 * Gives poison traits their shared numbers and builds the damage-over-time effect from them.
 * MakePoison and the description read the virtual getters, so a subclass changes both by
 * overriding GetDamagePercent or GetDuration.
 */
namespace Vostle;

/// <summary>A poison that hurts again and again.</summary>
public abstract class PoisonHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>The part of the hit that each stab deals.</summary>
    public virtual float GetDamagePercent(TraitInstance instance) => 2;

    public int GetNumStabs(TraitInstance instance) => 4;

    public virtual float GetDuration(TraitInstance instance) => 4;

    /// <summary>
    /// The duration is a float, so the division keeps fractions: 4 / 4 gives 1, and a subclass with
    /// a duration of 2 gets 0.5.
    /// </summary>
    public float GetTimeBetweenStabs(TraitInstance instance) => GetDuration(instance) / GetNumStabs(instance);

    /// <summary>
    /// The damage passed on is per stab and loses its fraction in the cast: a hit of 10.3 at 2
    /// gives 20.
    /// </summary>
    public DoTEffect MakePoison(TraitInstance instance, Damage hit, WorldCharacter? dealer, Action<Damage>? on_stab = null) => new(
        (long)(hit.GetTotal() * GetDamagePercent(instance)), GetDuration(instance), GetNumStabs(instance), false, DamageElement.POISON,
        dealer, on_stab, instance.trait_id, null);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
