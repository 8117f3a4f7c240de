namespace Vostle;

/// <summary>A quest for a whole game. It is never replaced.</summary>
public abstract class EpicAchievement : Achievement
{
    private readonly VostleProfileModel profile;

    protected VostleProfileData Data => profile.data;

    protected EpicAchievement(
        VostleProfileModel profile, string id, IEnumerable<AchievementLevelDef> levels, AchievementQuality quality = AchievementQuality.NORMAL) : base(id)
    {
        this.profile = profile;
        this.levels.AddRange(levels);
        this.quality = quality;
    }

    /// <summary>Levels with exactly these requirements.</summary>
    protected static IEnumerable<AchievementLevelDef> Levels(RewardDelegate reward, params long[] requirements) =>
        requirements.Select((requirement, i) => new AchievementLevelDef(requirement, reward(i)));

    /// <summary>The first levels of the first quests pay gold as well, when a new player needs it most.</summary>
    protected static IEnumerable<AchievementLevelDef> WithGold(List<AchievementLevelDef> levels, params long[] gold)
    {
        for (int i = 0; i < gold.Length; i++) levels[i].rewards.gold = gold[i];
        return levels;
    }
}
