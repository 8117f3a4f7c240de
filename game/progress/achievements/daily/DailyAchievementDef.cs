namespace Vostle;

/// <summary>Saved: one of today's quests.</summary>
public sealed class DailyAchievementDef
{
    public string name = "";
    /// <summary>The counter when the quest was made.</summary>
    public long param_0;
    /// <summary>How much the counter must grow.</summary>
    public long param_1;
    public long param_2;
    public int slot_idx;

    public DailyAchievementDef() { }

    public DailyAchievementDef(DailyAchievementDef b)
    {
        name = b.name;
        param_0 = b.param_0;
        param_1 = b.param_1;
        param_2 = b.param_2;
        slot_idx = b.slot_idx;
    }
}
