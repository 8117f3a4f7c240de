/*
 * A poison with a shorter, fixed duration and a separate chance to kill outright.
 */
namespace Vostle;

public sealed class PurgeHelper : PoisonHelper
{
    public float GetInstaKillChance(TraitInstance instance) => 0.33f;

    /// <summary>
    /// The inherited chance under another name, so it follows GetChance.
    /// </summary>
    public float GetPoisonChance(TraitInstance instance) => GetChance(instance);

    public override float GetDuration(TraitInstance instance) => 2;

    /// <summary>
    /// Does not take over the base entries; total damage is the number of stabs times the damage of
    /// each.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["duration"] = GetDuration(instance).ToString(),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetPoisonChance(instance)),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
    };
}
