namespace Vostle;

/// <summary>Saved: how many levels of an achievement were claimed.</summary>
public sealed class AchievementRecord
{
    public string name = "";
    public int level;

    public AchievementRecord() { }

    public AchievementRecord(AchievementRecord b)
    {
        name = b.name;
        level = b.level;
    }
}
