namespace Vostle;

/// <summary>Saved: a boost earned by watching ads.</summary>
public sealed class AdBoostableKernel
{
    public string placement_id = "";
    public int current_num_watches;
    /// <summary>A multiplier; 1 is no boost.</summary>
    public float current_bonus = 1;
    public double end_time;
}

public enum AdMilestoneEffectID
{
    RARITY_ATK    = 0,
    RARITY_RESIST = 1,
    DUMMY         = 2,
    GEMS          = 3,
}
