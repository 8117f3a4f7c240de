/*
 * The factor applies to whichever character is asked about, the bearer included.
 */
namespace Vostle;

/// <summary>Everybody swings faster.</summary>
public sealed class HorseEnergy : TraitImpl
{
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => speed * GetHelper<HorseEnergyHelper>().GetSpeedMulti(instance);
}
