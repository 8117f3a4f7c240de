namespace Vostle;

public partial class TraitInstance
{
    public string GetLocalizedName() => TraitHelpers.GetLocalizedName(trait_id);

    public string GetLocalizedDescription(CharacterInstance subject) => TraitHelpers.GetLocalizedDescription(trait_id, this, subject);

    /// <summary>Both in one.</summary>
    public string Explain(CharacterInstance subject) => $"{GetLocalizedName()}: {GetLocalizedDescription(subject)}";

    /// <summary>The figures that change, as in "11% -> 12%".</summary>
    public string ExplainNextLevel(CharacterInstance subject)
    {
        var next = new TraitInstance(this) { level = level + 1 };
        var changes = GetWords(subject).Zip(next.GetWords(subject)).Where(static pair => pair.First != pair.Second).Distinct();
        return string.Join(", ", changes.Select(static pair => $"{pair.First} -> {pair.Second}"));
    }

    private IEnumerable<string> GetWords(CharacterInstance subject) => GetLocalizedDescription(subject).Split(' ').Select(static word => word.Trim('.', ',', ':', '(', ')'));
}
