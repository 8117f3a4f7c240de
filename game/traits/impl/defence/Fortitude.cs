/*
 * Returns a factor: a boost of 0.2 gives the bearer 1.2, others get 1.
 */
namespace Vostle;

/// <summary>Has more health.</summary>
public sealed class Fortitude : TraitImpl
{
    public override float GetHPBoost(CharacterInstance subject) =>
        subject == character ? 1 + GetHelper<FortitudeHelper>().GetHPBoost(instance) : 1;
}
