/*
 * A heal share of 0.01 plus an ability part, and its description.
 */
namespace Vostle;

public sealed class ScavengerHelper : TraitInstanceHelper
{
    /// <summary>Of its own health.</summary>
    public float GetHealAmount(TraitInstance instance) => 0.01f + GetAbilityFloat(0.005f, instance);

    /// <summary>
    /// Replaces the inherited description with this single entry.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealAmount(instance)) };
}
