/*
 * Gives the helper's avoid chance to characters of the bearer's tribe, and 0 to others.
 */
namespace Vostle;

/// <summary>Its tribe avoids more hits.</summary>
public sealed class Escapist : TraitImpl
{
    public override float GetAvoidChance(CharacterInstance interrogator) =>
        interrogator.def.tribe == character.def.tribe ? GetHelper<EscapistHelper>().GetAvoidChanceMultiplier(instance) : 0;
}
