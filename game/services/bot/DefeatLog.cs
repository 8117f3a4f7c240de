/*
 * Gathers defeats in memory by map and turns them into CSV lines when a session ends. Note may run
 * many times for a map, raising its count and replacing its last fight; EndSession then empties
 * the collection but keeps the text, so the file is rewritten with all sessions so far.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Vostle;

/// <summary>Notes where the bot's parties get stuck, and on whom: for each session its maps of defeat, with the last fight on each.</summary>
public sealed class DefeatLog
{
    private const string header = "session_id,map,defeats,party,enemies,health_left\n";

    private readonly StringBuilder text = new(header);
    private readonly string filename;
    private readonly SortedDictionary<WorldChunkIndex, (int count, string last)> defeats = [];

    public DefeatLog(string filename)
    {
        this.filename = filename;
        Storage.Write(filename, header);
    }

    /// <summary>Whoever of the enemies has been hit most was fought last.</summary>
    public void Note(WorldChunk map, PartyInstance party)
    {
        // Parties with nobody alive are passed over. If none is left, MinBy gives null and the
        // defeat isn't counted.
        var enemies = map.GetParties().Where(static enemy => enemy.GetInstanceMembers().Exists(static one => one.hp > 0)).MinBy(GetHealth);
        if (enemies == null) return;
        var members = party.members.Select(VostleUtil.GetProfile().GetCharacterInstance).OfType<CharacterInstance>();
        string last = string.Create(CultureInfo.InvariantCulture, $"{Describe(members)},{Describe(enemies.GetInstanceMembers())},{GetHealth(enemies):0.00}");
        // An unknown map starts from a count of 0, so its first defeat gives 1.
        defeats[map.idx] = (defeats.GetValueOrDefault(map.idx).count + 1, last);
    }

    public void EndSession(int session_id)
    {
        foreach (var (map, (count, last)) in defeats) text.Append(CultureInfo.InvariantCulture, $"{session_id},{map},{count},{last}\n");
        defeats.Clear();
        Storage.Write(filename, text.ToString());
    }

    /// <summary>
    /// The share of health left, from 0 to 1, with negative hp taken as 0: members at 50 of 100 and
    /// -20 of 100 give 0.25.
    /// </summary>
    private static double GetHealth(WorldParty party) =>
        party.GetInstanceMembers().Sum(static one => (double)Math.Max(0, one.hp)) / party.GetInstanceMembers().Sum(static one => (double)one.max_hp);

    /// <summary>
    /// Joined by a plus sign, as a comma would split the party over several columns.
    /// </summary>
    private static string Describe(IEnumerable<CharacterInstance> members) =>
        string.Join(" + ", members.Select(static one => $"{one.def.personality} {one.level}"));
}
