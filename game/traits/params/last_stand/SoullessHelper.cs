/*
 * A resistance of 0.1 plus an ability part, and its description.
 */
namespace Vostle;

public sealed class SoullessHelper : TraitInstanceHelper
{
    /// <summary>
    /// An ability part of 0.1 would give 0.2.
    /// </summary>
    public float GetResistance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
