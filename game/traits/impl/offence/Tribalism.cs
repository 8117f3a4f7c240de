/*
 * Multiplies the damage of strikers who share the bearer's tribe, the bearer included; others get
 * 1.
 */
namespace Vostle;

/// <summary>Its whole tribe strikes harder.</summary>
public sealed class Tribalism : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject.def.tribe == character.def.tribe ? GetHelper<TribalismHelper>().GetDamageMultiplier(instance) : 1;
}
