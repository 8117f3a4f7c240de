/*
 * Multiplies the carrier's damage against victims whose rarity is COMMON or ranks below it, and
 * answers 1 otherwise.
 */
namespace Vostle;

/// <summary>Strikes common monsters and bosses harder.</summary>
public sealed class Ranger : TraitImpl
{
    /// <summary>
    /// Compares by the numeric order of the enum, so adding or moving a rarity can change which
    /// victims are hit harder.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && victim.def.rarity <= CharacterRarity.COMMON ? GetHelper<RangerHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class RangerHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.15f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_percent"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)) };
}
