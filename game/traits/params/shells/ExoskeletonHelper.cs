/*
 * Gives a shield's health multiplier, cooldown and stun time, all fixed, and describes them.
 */
namespace Vostle;

public sealed class ExoskeletonHelper : TraitInstanceHelper
{
    public int GetShieldHPMulti() => 3;

    public float GetCooldown() => 10;

    public float GetStunDuration() => 3;

    /// <summary>
    /// The cooldown is listed as "reset_duration"; both times lack a unit.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["shield_hp_multi"] = TraitDescriptionFormat.Percent(GetShieldHPMulti()),
        ["stun_duration"] = GetStunDuration().ToString(),
        ["reset_duration"] = GetCooldown().ToString(),
    };
}
