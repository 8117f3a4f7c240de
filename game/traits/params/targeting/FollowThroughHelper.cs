/*
 * Sets the damage multiplier to 0.7 and shows it in the description under the key "amount".
 */
namespace Vostle;

public sealed class FollowThroughHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.7f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
