/*
 * Sets up an armour piercer for physical damage; the helper holds the share of resistance named in
 * the description.
 */
namespace Vostle;

public sealed class Piercing() : ArmourPiercer(DamageType.PHYSICAL);

public sealed class PiercingHelper : TraitInstanceHelper
{
    /// <summary>
    /// Has no fixed base, so it rests wholly on GetAbilityFloat.
    /// </summary>
    public float GetMultiplier(TraitInstance instance) => GetAbilityFloat(0.05f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["resist_percent"] = TraitDescriptionFormat.Percent(GetMultiplier(instance)) };
}
