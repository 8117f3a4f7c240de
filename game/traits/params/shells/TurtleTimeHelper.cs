/*
 * Supplies one trait's fixed chance, speed multiplier, duration and cooldown, and formats them for
 * its description. No getter reads the instance, so the numbers are the same for each owner.
 */
namespace Vostle;

public sealed class TurtleTimeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.1f;

    public float GetSpeedMulti(TraitInstance instance) => 2;

    public float GetDuration(TraitInstance instance) => 8;

    public float GetCooldown(TraitInstance instance) => 10;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["speed_multi"] = TraitDescriptionFormat.Multiplier(GetSpeedMulti(instance)),
        ["cooldown"] = GetCooldown(instance).ToString(),
    };
}
