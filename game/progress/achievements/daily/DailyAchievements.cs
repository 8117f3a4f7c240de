/*
 * Registers the daily quests by key and says for each what is counted, how much is asked and who
 * may get it. When a quest is drawn, the system asks IsAvailable, and Generate saves the count of
 * that moment with the target. From then on progress is the present count less the saved one, so a
 * counter should only grow while its quest runs. Leveled sales differ: their count lives in the
 * saved record itself.
 */
namespace Vostle;

/// <summary>All daily quests.</summary>
public static class DailyAchievements
{
    /// <summary>
    /// Has to run before MendDailies, which drops saved quests whose key isn't registered. The keys
    /// are saved as quest names, so renaming one takes the quest from players who have it.
    /// </summary>
    public static void Register(AchievementImplFactory factory)
    {
        factory.Register<DailyLevelAchievement>("daily_level");
        factory.Register<DailyTraitLevelAchievement>("daily_trait_level");
        factory.Register<DailyTravelAchievement>("daily_travel");
        factory.Register<DailyItemsAchievement>("daily_items");
        factory.Register<DailySalesAchievement>("daily_sales");
        factory.Register<DailyLeveledSalesAchievement>("daily_leveled_sales");
        factory.Register<DailyCaptureAchievement>("daily_capture");
        factory.Register<DailyConsumptionAchievement>("daily_consumption");
        factory.Register<DailyTapsAchievement>("daily_taps");
        factory.Register<DailyTotalTravelAchievement>("daily_total_travel");
        factory.Register<DailySpeedAchievement>("daily_speed");
        factory.Register<DailyKillsAchievement>("daily_kills");
    }
}

public sealed class DailyLevelAchievement() : DailyAchievement(5)
{
    public override bool IsAvailable(VostleProfileModel profile) => profile.GetTutorialProgress("startup") > 0;

    protected override long GetCount(VostleProfileData data) => data.num_character_level_events;
}

public sealed class DailyTraitLevelAchievement() : DailyAchievement(3)
{
    protected override long GetCount(VostleProfileData data) => data.num_trait_level_events;
}

/// <summary>New maps take longer and longer, so fewer are asked for, and in the end none.</summary>
public sealed class DailyTravelAchievement() : DailyAchievement(4)
{
    private const int fewest_from = 60, none_from = 90;

    public override bool IsAvailable(VostleProfileModel profile) => GetCount(profile.data) < none_from;

    protected override long GetCount(VostleProfileData data) => WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetAbsoluteIdx(data.mono_furthest_map_reached_idx);

    /// <summary>
    /// The cast to float keeps the share from being cut to 0 below 60. Index 0 gives 4 maps, 30
    /// gives 4 - 1 = 3, 45 gives 4 - 2 = 2, and from 60 on the cap leaves 1.
    /// </summary>
    protected override long GetTarget(long baseline) => 4 - (int)(3 * MathF.Min(1, (float)baseline / fewest_from));
}

public sealed class DailyItemsAchievement() : DailyAchievement(5)
{
    protected override long GetCount(VostleProfileData data) => data.num_items_used;
}

public sealed class DailySalesAchievement() : DailyAchievement(2)
{
    /// <summary>
    /// Merchant levels 1 to 3 allow this quest and 4 upwards the leveled one, so one draw can't
    /// choose between both.
    /// </summary>
    public override bool IsAvailable(VostleProfileModel profile) => profile.GetBuildingLevel(BuildingID.MERCHANT) is > 0 and < 4;

    protected override long GetCount(VostleProfileData data) => data.num_characters_sold;
}

/// <summary>For players with a good merchant, who pays for levels. Nobody else counts such sales, so the quest does: from 0, in its own record.</summary>
public sealed class DailyLeveledSalesAchievement() : DailyAchievement(2)
{
    private const int least_level = 30;

    /// <summary>
    /// The base call comes first because it sets the profile. Quests made only to ask IsAvailable
    /// don't come through here, so they don't listen.
    /// </summary>
    public override void Init(DailyAchievementDef def)
    {
        base.Init(def);
        profile.on_sell_character += OnSellCharacter;
    }

    /// <summary>
    /// Each sync builds new objects around the same records, and an old one still listening would
    /// count a sale twice. A replaced quest gets here twice, but removing an absent handler does
    /// nothing.
    /// </summary>
    public override void DeInit()
    {
        base.DeInit();
        profile.on_sell_character -= OnSellCharacter;
    }

    public override bool IsAvailable(VostleProfileModel profile) => profile.GetBuildingLevel(BuildingID.MERCHANT) >= 4;

    /// <summary>
    /// Makes Generate save 0 in param_0, which then serves as the counter.
    /// </summary>
    protected override long GetCount(VostleProfileData data) => 0;

    public override long GetMetric() => def.param_0;

    private void OnSellCharacter(CharacterInstance character)
    {
        // Level 30 itself counts, 29 doesn't.
        if (character.def.rarity == CharacterRarity.NONE || character.level < least_level) return;
        def.param_0++;
        profile.SaveLocal();
    }
}

public sealed class DailyCaptureAchievement() : DailyAchievement(8)
{
    protected override long GetCount(VostleProfileData data) => data.num_characters_captured;
}

public sealed class DailyConsumptionAchievement() : DailyAchievement(5)
{
    protected override long GetCount(VostleProfileData data) => data.num_characters_consumed;
}

public sealed class DailyTapsAchievement() : DailyAchievement(500)
{
    public override bool IsAvailable(VostleProfileModel profile) => !AutoTapperHelpers.IsMaxLevel(profile.data.auto_tapper_level);

    protected override long GetCount(VostleProfileData data) => data.total_num_taps;
}

public sealed class DailyTotalTravelAchievement() : DailyAchievement(10)
{
    protected override long GetCount(VostleProfileData data) => data.total_num_maps_travelled;
}

/// <summary>Seconds at the highest speed, which the altar allows from level 5.</summary>
public sealed class DailySpeedAchievement() : DailyAchievement(300)
{
    public override bool IsAvailable(VostleProfileModel profile) => profile.GetBuildingLevel(BuildingID.ALTAR) > (int)AltarLevels.MORE_TAP_SPEED_LEVELS_0;

    /// <summary>
    /// Fractions are dropped from the baseline too: from 10.9 to 310.0 counts as 310 - 10 = 300, a
    /// little early.
    /// </summary>
    protected override long GetCount(VostleProfileData data) => (long)data.time_spent_at_6x;
}

public sealed class DailyKillsAchievement() : DailyAchievement(100)
{
    protected override long GetCount(VostleProfileData data) => data.num_characters_killed;
}
