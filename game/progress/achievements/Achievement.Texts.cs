using Engine;

namespace Vostle;

public abstract partial class Achievement
{
    private string Term => id.ToUpperInvariant();

    /// <summary>The quest's name, with the number of its level when it has several.</summary>
    public string GetLocalizedName()
    {
        if (Texts.Get(Term + "_NAME") is { Length: > 0 } name)
            return levels.Count > 1 ? $"{name} ({Math.Min(current_level_idx + 1, levels.Count)}/{levels.Count})" : name;
        return Texts.Get($"{Term}_NAME_{current_level_idx}") is { Length: > 0 } own ? own : id;
    }

    /// <summary>What the current level asks for, or what the last one did.</summary>
    public string GetLocalizedDescription()
    {
        string term = Term + "_REQUIREMENTS";
        long requirement = (GetCurrentLevel() ?? GetMaxLevel()).requirement;
        string[] terms = [term, term + (requirement > 1 ? "_PLURAL" : "_SINGULAR"), $"{term}_{current_level_idx}"];
        string text = terms.Select(Texts.Get).FirstOrDefault(static text => text != "") ?? id;
        return Texts.Fill(text, new Dictionary<string, string> { ["REQUIREMENT"] = NumberAbbreviator.Suffix(requirement, 3) });
    }
}
