namespace Vostle;

/// <summary>Something to reach, level by level.</summary>
public abstract partial class Achievement(string id)
{
    public string id = id;
    public int current_level_idx;

    public int GetCurrentLevelIdx() => current_level_idx;

    public virtual long GetMetric() => 0;

    public virtual bool Condition() => false;

    public string GetLocalizedName() => id;
}
