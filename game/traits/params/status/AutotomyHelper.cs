/*
 * Adds a fixed health cost of 0.3 to the description params that TroubleHelper already builds.
 */
namespace Vostle;

public sealed class AutotomyHelper : TroubleHelper
{
    public float GetHPCost(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["hp_cost"] = TraitDescriptionFormat.Percent(GetHPCost(instance)) };
}
