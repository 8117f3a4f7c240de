/*
 * A fixed damage boost per teammate and its description.
 */
namespace Vostle;

public sealed class ElitistHelper : TraitInstanceHelper
{
    /// <summary>
    /// For one teammate; no headcount is applied here.
    /// </summary>
    public float GetDamageBoostPerTeammate() => 0.65f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_bonus"] = TraitDescriptionFormat.Boost(GetDamageBoostPerTeammate()) };
}
