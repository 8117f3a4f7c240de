namespace Vostle;

/// <summary>A machine of the alchemist. Its product is in the bag at once; then it cools down, also while the game is closed.</summary>
public abstract class AlchemistSection : IAlchemistSection
{
    private const int minutes_a_step = 10, gems_a_step = 5;
    /// <summary>Cooldowns are multiplied by this from level 8 on.</summary>
    private const float reduced_cooldown = 0.7f;

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected static AlchemistState State => Profile.data.alchemist_state;

    protected static int Level => Profile.GetBuildingLevel(BuildingID.ALCHEMIST);

    /// <summary>The cooldown's end, in seconds of the warped network time; -1 while the machine is idle.</summary>
    protected abstract ref double CooldownEnd { get; }

    public abstract bool IsUnlocked();

    /// <summary>The cooldown's whole length, for what lies in the machine.</summary>
    public abstract TimeSpan GetOriginalCooldownForCurrentInput();

    /// <summary>Empties the machine and tells what it made.</summary>
    protected abstract void Complete();

    public bool IsActive() => CooldownEnd > 0;

    /// <summary>What is left of the cooldown: the largest span while the time is unknown, the smallest one while the machine is idle.</summary>
    public TimeSpan GetCooldownRemaining()
    {
        double now = Profile.GetWarpedNetworkTime();
        return now < 0 ? TimeSpan.MaxValue : IsActive() ? TimeSpan.FromSeconds(CooldownEnd - now) : TimeSpan.MinValue;
    }

    public void Step(float dt)
    {
        double now = Profile.GetWarpedNetworkTime();
        if (!IsActive() || now < 0) return;
        // A cooldown that began while the clock ran ahead would otherwise last until then.
        CooldownEnd = Math.Min(CooldownEnd, now + GetOriginalCooldownForCurrentInput().TotalSeconds);
        if (CooldownEnd <= now) Complete();
    }

    /// <summary>Only what cools down can be skipped, and only while the time is known: the price depends on it.</summary>
    private bool CanSkip() => IsActive() && Profile.GetWarpedNetworkTime() >= 0;

    /// <summary>In gems.</summary>
    public int GetSkipPrice()
    {
        int steps = CanSkip() ? (int)(GetCooldownRemaining().TotalMinutes / minutes_a_step) : 0;
        return gems_a_step * (1 + Math.Max(0, steps));
    }

    public bool CanAffordSkip() => CanSkip() && Profile.data.gems >= GetSkipPrice();

    public void ForceComplete()
    {
        if (!CanAffordSkip()) return;
        Profile.AddGems(-GetSkipPrice(), SourcesAndSinks.ALCHEMIST_SKIP);
        Complete();
    }

    protected static TimeSpan Minutes(int minutes) =>
        TimeSpan.FromSeconds(minutes * Util.seconds_per_minute * (Level > (int)AlchemistLevels.REDUCE_COOLDOWNS ? reduced_cooldown : 1f));

    /// <summary>What was used up since it was chosen makes nothing, and the product needs a place in the bag.</summary>
    protected static bool CanExchange(params ReadOnlySpan<ItemInstance> inputs)
    {
        var bag = Profile.data.item_inventory;
        int num_owned = 0;
        foreach (var item in bag)
            if (inputs.Contains(item)) num_owned++;
        return num_owned == inputs.Length && bag.Count - inputs.Length < VostleProfileModel.max_num_items;
    }
}
