/*
 * Adds up the gains of one bot session by listening to the profile's events, and writes them as a
 * CSV line. SetSource zeroes the counters, keeps the starting record and subscribes; the handlers
 * then count until WriteDiff adds the line. WriteDiff needs an earlier SetSource, whose record it
 * compares with, and doesn't reset anything itself. Leave ends the listening.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Vostle;

/// <summary>Notes what each session of the bot has brought: one line a session, for whoever balances the game.</summary>
public sealed class StatCollector
{
    private const string header =
        "session_id,day_id,gold_earned,offline_gold_earned,gold_held,gems_earned,achievements_earned,furthest_map,average_character_level,"
        + "commons_captured,rares_captured,epics_captured,legendaries_captured,masters_captured\n";

    private readonly StringBuilder text = new(header);
    private VostleProfileModel? profile_model;
    private VostleProfileData cached_profile_data;

    public readonly string filename;
    public int session_id;
    public int day_id;
    public long gold_earned;
    public long offline_gold_earned;
    public long gems_earned;
    public int commons_captured;
    public int rares_captured;
    public int epics_captured;
    public int legendaries_captured;
    public int masters_captured;

    public StatCollector(string filename)
    {
        this.filename = filename;
        Storage.Write(filename, header);
    }

    /// <summary>From now on another session is counted.</summary>
    public void SetSource(int session_id, int day_id, VostleProfileModel profile_model)
    {
        (this.session_id, this.day_id) = (session_id, day_id);
        // The starting point for achievements_earned: with 9 levels in this record and 12 in the
        // later one, WriteDiff notes 3.
        cached_profile_data = new(profile_model.data);
        // Must come before the subscriptions: for the same model a second set of handlers would
        // count each gain twice. Leave works on the field, which still holds the previous model,
        // not on the parameter of the same name.
        Leave();
        gold_earned = offline_gold_earned = gems_earned = 0;
        commons_captured = rares_captured = epics_captured = legendaries_captured = masters_captured = 0;
        profile_model.on_change_gold += OnChangeGold;
        profile_model.on_change_gems += OnChangeGems;
        profile_model.on_add_character_to_inventory += OnAddCharacter;
        this.profile_model = profile_model;
    }

    /// <summary>Stops listening, since the profile outlives the bot.</summary>
    public void Leave()
    {
        // Makes a call before the first SetSource, or a second one in a row, do nothing.
        if (profile_model == null) return;
        profile_model.on_change_gold -= OnChangeGold;
        profile_model.on_change_gems -= OnChangeGems;
        profile_model.on_add_character_to_inventory -= OnAddCharacter;
        profile_model = null;
    }

    /// <summary>Writes the line of the session, which has led to this record.</summary>
    public void WriteDiff(VostleProfileData counterpart_data)
    {
        var party = counterpart_data.parties[0].members;
        // Levels 10 and 13 give 11.5. An empty party gives 0, where Average alone would throw.
        double level = counterpart_data.character_inventory.Where(one => party.Contains(one.id))
            .Select(static one => (double)one.level).DefaultIfEmpty().Average();
        // The values must stay in the order of the header's columns, since nothing but their
        // position ties them together.
        text.Append(ToCSVLine(
        [
            session_id, day_id, gold_earned, offline_gold_earned, counterpart_data.gold, gems_earned,
            CountAchievements(counterpart_data) - CountAchievements(cached_profile_data), counterpart_data.furthest_map_reached_idx,
            level.ToString("G15", CultureInfo.InvariantCulture),
            commons_captured, rares_captured, epics_captured, legendaries_captured, masters_captured,
        ]));
        // The text holds the header and all earlier lines, so writing it whole loses no session.
        Storage.Write(filename, text.ToString());
    }

    /// <summary>
    /// The invariant culture keeps decimal commas out, which would read as column breaks.
    /// </summary>
    public static string ToCSVLine(IReadOnlyList<object> parms) =>
        string.Concat(parms.Select(static value => string.Create(CultureInfo.InvariantCulture, $"{value}, "))) + "\n";

    /// <summary>The levels of all quests but those of the day, which come and go.</summary>
    private static int CountAchievements(VostleProfileData data) =>
        data.achievement_levels.Where(record => !data.daily_achievement_defs.Exists(daily => daily.name == record.name)).Sum(static record => record.level);

    private void OnChangeGold(long delta, long total, SourcesAndSinks source)
    {
        // Spending is skipped, so the counters hold gross gains: +100 and then -30 leave 100. What
        // comes from offline progress goes to its own counter and isn't part of gold_earned.
        if (delta < 0) return;
        if (source == SourcesAndSinks.OFFLINE_PROGRESS) offline_gold_earned += delta;
        else gold_earned += delta;
    }

    /// <summary>
    /// A negative delta adds 0, so spent gems don't lower the sum.
    /// </summary>
    private void OnChangeGems(long delta, long total, SourcesAndSinks source) => gems_earned += Math.Max(0, delta);

    private void OnAddCharacter(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        // The reason isn't looked at, so whoever joins the inventory counts as captured, however
        // they came.
        switch (character.def.rarity)
        {
            case CharacterRarity.COMMON: commons_captured++; break;
            case CharacterRarity.RARE: rares_captured++; break;
            case CharacterRarity.EPIC: epics_captured++; break;
            case CharacterRarity.LEGENDARY: legendaries_captured++; break;
            case CharacterRarity.MASTER: masters_captured++; break;
        }
    }
}
