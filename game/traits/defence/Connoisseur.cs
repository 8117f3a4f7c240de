/*
 * Gives the holder one resistance to both kinds of damage, depending on the attacker's rarity.
 */
namespace Vostle;

/// <summary>Common monsters and bosses do it less harm.</summary>
public sealed class Connoisseur : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetResistance(interrogator, attacker);

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetResistance(interrogator, attacker);

    /// <summary>
    /// A missing attacker makes the comparison false and so gives 0. Bosses have no test of their
    /// own here: they count only if their rarity ranks no higher than COMMON.
    /// </summary>
    private float GetResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character && attacker?.def.rarity <= CharacterRarity.COMMON ? GetHelper<ConnoisseurHelper>().GetResistance(instance) : 0;
}

public sealed class ConnoisseurHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) => 0.2f + GetAbilityFloat(0.02f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
