/*
 * Supplies a kill chance, a damage bonus for each teammate and the tribe concerned.
 */
namespace Vostle;

public sealed class BushidoHelper : TraitInstanceHelper
{
    public float GetInstaKillChance(TraitInstance instance) => 0.1f;

    public float GetDamageBoostPerTeammate(TraitInstance instance) => 0.55f;

    /// <summary>
    /// Follows the character passed in, so the same instance can name different tribes for
    /// different subjects; the instance itself is not consulted.
    /// </summary>
    public CharacterTribe GetAffectedTribe(TraitInstance instance, CharacterInstance subject) => subject.def.tribe;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_bonus"] = TraitDescriptionFormat.Boost(GetDamageBoostPerTeammate(instance)),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["affected_tribe"] = GetAffectedTribe(instance, subject).ToString(),
    };
}
