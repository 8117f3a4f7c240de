/*
 * A resistance made of a fixed 0.2 plus an ability part, and its description.
 */
namespace Vostle;

public sealed class ConnoisseurHelper : TraitInstanceHelper
{
    /// <summary>
    /// Without the ability part, 0.2 remains.
    /// </summary>
    public float GetResistance(TraitInstance instance) => 0.2f + GetAbilityFloat(0.02f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
