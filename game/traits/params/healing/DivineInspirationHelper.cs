/*
 * Gives the bounds of a chance, a damage boost per teammate and the tribe concerned, and describes
 * them.
 */
namespace Vostle;

public sealed class DivineInspirationHelper : TraitInstanceHelper
{
    public float GetMaxChance(TraitInstance instance) => 0.15f;

    public float GetMinChance(TraitInstance instance) => 0.01f;

    public float GetDamageBoostPerTeammate(TraitInstance instance) => 0.35f;

    /// <summary>
    /// The tribe is that of the subject, not of the trait, so subject and its def must not be null.
    /// The instance is not read.
    /// </summary>
    public CharacterTribe GetAffectedTribe(TraitInstance instance, CharacterInstance subject) => subject.def.tribe;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["max_chance"] = TraitDescriptionFormat.Percent(GetMaxChance(instance)),
        ["min_chance"] = TraitDescriptionFormat.Percent(GetMinChance(instance)),
        ["damage_bonus"] = TraitDescriptionFormat.Boost(GetDamageBoostPerTeammate(instance)),
        ["affected_tribe"] = GetAffectedTribe(instance, subject).ToString(),
    };
}
