/*
 * Gives a chance from ability, a fixed duration and the class affected, which depends on the
 * trait.
 */
namespace Vostle;

public sealed class OverwhelmHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);

    /// <summary>
    /// Only OVERWHELM picks warriors; any other trait id falls to mages.
    /// </summary>
    public CharacterClass GetAffectedClass(TraitInstance instance) => instance.trait_id == TraitID.OVERWHELM ? CharacterClass.WARRIOR : CharacterClass.MAGE;

    public float GetDuration(TraitInstance instance) => 3;

    /// <summary>
    /// A third class would read as "mages" until this choice is widened.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance) + "s",
        ["affected_class"] = GetAffectedClass(instance) == CharacterClass.WARRIOR ? "warriors" : "mages",
    };
}
