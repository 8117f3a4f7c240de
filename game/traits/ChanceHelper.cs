/*
 * Puts the chance that a subclass computes into the description's parameters as text: 0.125
 * becomes "12.50%".
 */
namespace Vostle;

/// <summary>Tells how often something happens.</summary>
public abstract class ChanceHelper : TraitInstanceHelper
{
    public abstract float GetChance(TraitInstance instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
