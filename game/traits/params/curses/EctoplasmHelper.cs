/*
 * Supplies the figures of an effect that drains, heals and slows in short, regular stabs.
 */
namespace Vostle;

public sealed class EctoplasmHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 3;

    public float GetTimeBetweenStabs(TraitInstance instance) => 0.25f;

    public float GetDrainMulti(TraitInstance instance) => 0.03f;

    public float GetHealMulti(TraitInstance instance) => 0.05f;

    public float GetSpeedMulti(TraitInstance instance) => 0.5f;

    /// <summary>
    /// Derived, so the count follows any change to duration or interval: 3 / 0.25 gives 12. The
    /// cast drops a fraction, so an interval of 0.9 would give 3 stabs, not 3.33. The interval must
    /// stay above zero.
    /// </summary>
    public int GetNumStabs(TraitInstance instance) => (int)(GetDuration(instance) / GetTimeBetweenStabs(instance));

    /// <summary>
    /// Interval and duration are written as plain numbers, the shares as percentages.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["speed_reduction"] = TraitDescriptionFormat.Percent(GetSpeedMulti(instance)),
        ["vit_percent"] = TraitDescriptionFormat.Percent(GetDrainMulti(instance)),
        ["time_between_stabs"] = GetTimeBetweenStabs(instance).ToString(),
        ["duration"] = GetDuration(instance).ToString(),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealMulti(instance)),
    };
}
