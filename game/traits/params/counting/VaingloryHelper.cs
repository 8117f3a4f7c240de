/*
 * Supplies the figures of a killing streak, along with a kill chance and the price paid in
 * resistance.
 */
namespace Vostle;

public sealed class VaingloryHelper : StreakHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.2f;

    /// <summary>
    /// At 0.2 for each kill, the cap is reached after 20 kills.
    /// </summary>
    public override float GetDamageMultiCap(TraitInstance instance) => 4;

    public override float GetDuration(TraitInstance instance) => 10;

    public float GetInstaKillChance(TraitInstance instance) => 0.15f;

    /// <summary>
    /// Below zero, so it raises the damage taken; the description turns the sign and shows an
    /// increase of 1.
    /// </summary>
    public float GetResistance(TraitInstance instance) => -1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["damage_cap_percent"] = TraitDescriptionFormat.Boost(GetDamageMultiCap(instance)),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["incoming_damage_increase"] = TraitDescriptionFormat.Percent(-GetResistance(instance)),
    };
}
