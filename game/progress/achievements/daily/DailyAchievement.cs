namespace Vostle;

/// <summary>A quest for one day: something that the game counts has to grow by so many.</summary>
public abstract class DailyAchievement(long target) : Achievement("")
{
    private const int gems = 3;

    protected VostleProfileModel profile;

    /// <summary>The saved record itself: what changes here is saved.</summary>
    public DailyAchievementDef def;

    public virtual void Init(DailyAchievementDef def)
    {
        this.def = def;
        id = def.name;
        profile = VostleUtil.GetProfile();
        levels.Add(new(def.param_1, new(0, gems)));
    }

    /// <summary>Ends the quest when another one takes its place. Where it is still shown, it must not be claimed.</summary>
    public virtual void DeInit() => is_enabled = false;

    /// <summary>The record of this quest when it is asked from now on.</summary>
    public DailyAchievementDef Generate(VostleProfileModel profile)
    {
        long baseline = GetCount(profile.data);
        return new() { name = id, param_0 = baseline, param_1 = GetTarget(baseline) };
    }

    public virtual bool IsAvailable(VostleProfileModel profile) => true;

    /// <summary>What the game has counted since it began.</summary>
    protected abstract long GetCount(VostleProfileData data);

    protected virtual long GetTarget(long baseline) => target;

    public override long GetMetric() => GetCount(profile.data) - def.param_0;

    protected internal override void Payout(VostleProfileModel profile)
    {
        base.Payout(profile);
        profile.data.num_dailies_completed++;
    }
}
