/*
 * Derives the description from the same GetResistance that the traits use, so subclasses define
 * only that number.
 */
namespace Vostle;

public abstract class ResistanceHelper : TraitInstanceHelper
{
    public abstract float GetResistance(TraitInstance instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
