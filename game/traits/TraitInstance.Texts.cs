/*
 * Gives a held trait its display texts by handing its id, and for descriptions also itself and the
 * subject, to TraitHelpers.
 */
namespace Vostle;

public partial class TraitInstance
{
    public string GetLocalizedName() => TraitHelpers.GetLocalizedName(trait_id);

    public string GetLocalizedDescription(CharacterInstance subject) => TraitHelpers.GetLocalizedDescription(trait_id, this, subject);

    /// <summary>Name and description in one text.</summary>
    public string Explain(CharacterInstance subject) => $"{GetLocalizedName()}: {GetLocalizedDescription(subject)}";
}
