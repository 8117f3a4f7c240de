using Engine;

namespace Vostle;

public abstract partial class Achievement
{
    public readonly List<AchievementLevelDef> levels = [];

    /// <summary>None when every level has been claimed.</summary>
    public AchievementLevelDef? GetCurrentLevel() => current_level_idx >= 0 && current_level_idx < levels.Count ? levels[current_level_idx] : null;

    public AchievementRewards? GetRewards() => GetCurrentLevel()?.rewards;

    public string GetLocalizedDescription(IReadOnlyDictionary<string, string> i18n_parms)
    {
        string term = id.ToUpperInvariant() + "_REQUIREMENTS";
        long requirement = (GetCurrentLevel() ?? levels.LastOrDefault())?.requirement ?? 0;
        string[] terms = [term, term + (requirement > 1 ? "_PLURAL" : "_SINGULAR"), $"{term}_{current_level_idx}"];
        return Texts.Fill(terms.Select(Texts.Get).FirstOrDefault(static text => text != "") ?? id, i18n_parms);
    }
}

public sealed class AchievementLevelDef
{
    public long requirement;
    public AchievementRewards rewards = new();
}

public sealed class AchievementRewards
{
    public long gold;
    public long gems;
}
