/*
 * Multiplies the attack speed of whichever character is asked about, without comparing it to the
 * carrier.
 */
namespace Vostle;

/// <summary>Everybody swings faster.</summary>
public sealed class HorseEnergy : TraitImpl
{
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => speed * GetHelper<HorseEnergyHelper>().GetSpeedMulti(instance);
}

public sealed class HorseEnergyHelper : TraitInstanceHelper
{
    /// <summary>
    /// With a base of 1, the whole gain comes from GetAbilityFloat; at 0 the speed stays the same.
    /// </summary>
    public float GetSpeedMulti(TraitInstance instance) => GetAbilityFloat(0.01f, instance) + 1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount_percent"] = TraitDescriptionFormat.Percent(GetSpeedMulti(instance) - 1) };
}
