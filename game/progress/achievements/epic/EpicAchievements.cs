/*
 * Lists the epic quests and gives each its levels and the number in the profile that measures it.
 * The system creates them once in Init, restores the claimed levels by id and then looks at them
 * in turn. Levels come from a curve with rounding or from a fixed list. Generate throws if
 * rounding makes a middle level no higher than the one before, so badly chosen numbers already
 * fail when the quests are created.
 */
using static Vostle.AchievementLevelGenerator;
using static Vostle.AchievementQuality;

namespace Vostle;

/// <summary>All epic quests. Those of equal progress stand in this order on the screen.</summary>
public static class EpicAchievements
{
    /// <summary>
    /// The ids must differ from each other, as a later quest would replace an earlier one, and from
    /// the daily keys, because claimed levels are saved by id for both. Listed quests have five
    /// levels each, the most that MendQuests leaves in a record.
    /// </summary>
    public static IEnumerable<Achievement> Create(VostleProfileModel profile) =>
    [
        new ConsumeAchievement(profile),
        new LevelAchievement(profile),
        new NumSixtiesAchievement(profile),
        new TraitLevelAchievement(profile),
        new GoldNowAchievement(profile),
        new ForwardTravelAchievement(profile),
        new GoldAllTimeAchievement(profile),
        new ActiveTributesAchievement(profile),
        new CaptureAchievement(profile),
        new PeelStickerAchievement(profile),
        new RarityLevelAchievement(profile, CharacterRarity.COMMON),
        new RarityLevelAchievement(profile, CharacterRarity.RARE),
        new RarityLevelAchievement(profile, CharacterRarity.EPIC),
        new RarityLevelAchievement(profile, CharacterRarity.LEGENDARY),
        new RarityLevelAchievement(profile, CharacterRarity.MASTER),
        new DailiesAchievement(profile),
        new AscensionAchievement(profile),
        new SalesAchievement(profile),
        new AchievementAchievement(profile),
        new BossAchievement(profile),
        new BuildingAchievement(profile),
        new GachaponAchievement(profile),
    ];
}

/// <summary>
/// WithGold adds to the gems: the first level pays 5,000 gold and 4 gems. It must not get more
/// amounts than there are levels.
/// </summary>
public sealed class ConsumeAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "consume", WithGold(Generate(5, 500, 5, InQuad, Fives, PureGems), 5_000))
{
    public override long GetMetric() => Data.num_characters_consumed;
}

public sealed class LevelAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "level", WithGold(Generate(10, 130, 5, OutSine, Fives, PureGems), 1_000, 100_000))
{
    public override long GetMetric() => Data.highest_level_achieved;
}

/// <summary>
/// The line runs through 5, 11.25, 17.5, 23.75 and 30, which Fives cuts to 5, 10, 15, 20 and 30.
/// The gems are 8, 12, 18, 24 and 40.
/// </summary>
public sealed class NumSixtiesAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "num_sixties", Generate(5, 30, 5, Linear, Fives, SpeshoGems), SPECIAL)
{
    public override long GetMetric() => Data.num_characters_reached_sixty;
}

/// <summary>
/// The first and last levels skip the rounding, so 3 stays 3 though Fives would make it 0.
/// </summary>
public sealed class TraitLevelAchievement(VostleProfileModel profile) : EpicAchievement(profile, "trait_level", Generate(3, 100, 5, InSine, Fives, PureGems))
{
    public override long GetMetric() => Data.num_trait_level_events;
}

/// <summary>
/// Rounding down to powers of ten gives 10,000, then 1, 10 and 100 million, then a billion. At a
/// quarter of the way the curve is at about 2.2 million, hence the jump past 100,000.
/// </summary>
public sealed class GoldNowAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "gold_now", Generate(10_000, 1_000_000_000, 5, RealSlow, PowersOf10, PureGems))
{
    public override long GetMetric() => Data.most_gold_held;
}

public sealed class ForwardTravelAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "travel_distance", WithGold(Generate(4, 130, 5, InSine, Fives, PureGems), 500, 5_000))
{
    /// <summary>
    /// One is added to turn an index into a number of maps: the first level asks for 4 and is
    /// reached at index 3.
    /// </summary>
    public override long GetMetric() => WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetAbsoluteIdx(Data.mono_furthest_map_reached_idx) + 1;
}

public sealed class GoldAllTimeAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "gold_all_time", Generate(1_000_000, 100_000_000_000, 5, RealSlow, PowersOf10, PureGems))
{
    public override long GetMetric() => Data.total_gold_acquired;
}

public sealed class ActiveTributesAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "active_tributes", Generate(4, 100, 5, InSine, Fives, PureGems))
{
    public override long GetMetric() => Data.last_tribute_claimed + 1;
}

/// <summary>
/// Comes out as 5, 15, 170, 1,200 and 5,000.
/// </summary>
public sealed class CaptureAchievement(VostleProfileModel profile) : EpicAchievement(profile, "capture", Generate(5, 5_000, 5, RealSlow, Fives, PureGems))
{
    public override long GetMetric() => Data.num_characters_captured;
}

public sealed class PeelStickerAchievement(VostleProfileModel profile) : EpicAchievement(profile, "peel_sticker", Generate(1, 1_500, 5, Slow, Fives, PureGems))
{
    public override long GetMetric() => Data.num_stickers_peeled;
}

public sealed class RarityLevelAchievement(VostleProfileModel profile, CharacterRarity rarity)
    : EpicAchievement(profile, "level_" + rarity.ToString().ToLowerInvariant(), Generate(15, 135, 5, OutSine, Fives, PureGems))
{
    /// <summary>
    /// A rarity without a case stays at 0 and so never reaches the first level.
    /// </summary>
    public override long GetMetric() => rarity switch
    {
        CharacterRarity.COMMON => Data.highest_common_level_achieved,
        CharacterRarity.RARE => Data.highest_rare_level_achieved,
        CharacterRarity.EPIC => Data.highest_epic_level_achieved,
        CharacterRarity.LEGENDARY => Data.highest_legendary_level_achieved,
        CharacterRarity.MASTER => Data.highest_master_level_achieved,
        _ => 0,
    };
}

public sealed class DailiesAchievement(VostleProfileModel profile) : EpicAchievement(profile, "dailies", Generate(6, 180, 5, InQuad, Threes, PureGems))
{
    /// <summary>
    /// Goes up in Payout of a daily quest, so a reached quest counts when it is claimed or when it
    /// is replaced unclaimed.
    /// </summary>
    public override long GetMetric() => Data.num_dailies_completed;
}

/// <summary>
/// Levels neither rounds nor checks the order, so the numbers must be written in rising order. The
/// metric is the depth index plus one: 2 is reached at index 1.
/// </summary>
public sealed class AscensionAchievement(VostleProfileModel profile) : EpicAchievement(profile, "ascension", Levels(SpeshoGems, 2, 3, 6, 8, 11), SPECIAL)
{
    public override long GetMetric() => Data.mono_furthest_map_reached_idx.depth_idx + 1;
}

public sealed class SalesAchievement(VostleProfileModel profile) : EpicAchievement(profile, "sales", Levels(PureGems, 10, 150, 500, 2_500, 7_000))
{
    public override long GetMetric() => Data.num_characters_sold;
}

/// <summary>Counts claimed levels of epic quests, its own too.</summary>
public sealed class AchievementAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "achievement", Generate(5, 100, 5, Linear, Fives, SpeshoGems), SPECIAL)
{
    /// <summary>
    /// Daily quests keep records in the same list, so today's are left out by name; those replaced
    /// earlier had theirs cleared. The 22 listed quests have 110 levels, of which 109 can be
    /// claimed before this quest's last one, which asks for 100. Taking two quests off the list
    /// would leave 99, too few.
    /// </summary>
    public override long GetMetric()
    {
        long sum = 0;
        foreach (var record in Data.achievement_levels)
            if (!IsOfToday(record.name)) sum += record.level;
        return sum;
    }

    private bool IsOfToday(string name)
    {
        foreach (var def in Data.daily_achievement_defs)
            if (def.name == name) return true;
        return false;
    }
}

public sealed class BossAchievement(VostleProfileModel profile) : EpicAchievement(profile, "boss", Generate(1, 100, 5, InSine, Fives, SpeshoGems), SPECIAL)
{
    public override long GetMetric() => Data.num_bosses_killed;
}

public sealed class BuildingAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "building", Generate(5, 40, 5, Linear, Fives, SpeshoGems), SPECIAL)
{
    /// <summary>
    /// Adds up the levels of all buildings, so 5 can be one building at level 5 or five at level 1.
    /// Without buildings it is 0.
    /// </summary>
    public override long GetMetric()
    {
        long sum = 0;
        foreach (var building in Data.buildings) sum += building.level;
        return sum;
    }
}

public sealed class GachaponAchievement(VostleProfileModel profile) : EpicAchievement(profile, "gachapon", Levels(SpeshoGems, 5, 15, 30, 50, 100), SPECIAL)
{
    public override long GetMetric() => Data.num_gacha_pulls;
}

// Nobody is asked for these two at present.

public sealed class OutpostAchievement(VostleProfileModel profile)
    : EpicAchievement(profile, "outpost", Generate(1, 1_000, 5, Slow, Fives, SpeshoGems), SPECIAL)
{
    public override long GetMetric() => Data.total_num_outposts_travelled;
}

/// <summary>Always reached, for trying things out.</summary>
public sealed class NullAchievement : Achievement
{
    /// <summary>
    /// Needs no profile: its one level asks for 1, which GetMetric returns, and pays 50 gold.
    /// </summary>
    public NullAchievement() : base("null") => levels.Add(new(1, new(50, 0)));

    public override long GetMetric() => 1;

    public override bool Condition() => true;

    /// <summary>
    /// When there is no current level the last one stands in, so there is still a requirement to
    /// divide by.
    /// </summary>
    public override float GetProgress() => (float)GetMetric() / (GetCurrentLevel() ?? GetMaxLevel()).requirement;
}
