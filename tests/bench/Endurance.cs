using Engine;
using Vostle;

namespace Bench;

/// <summary>
/// Lets the bot play for weeks: nothing may fail, hang or be lost. The days really pass, with their quests, keys, offers and events.
/// What each seed has reached stands in a folder of its own, with the save of every week, from which a later run can go on.
/// </summary>
internal static class Endurance
{
    private const float step = 1 / 30f;

    public static bool Run(int days, int seeds, float session_length, int first_seed, int days_before)
    {
        bool is_sound = true;
        for (int seed = first_seed; seed < first_seed + seeds; seed++) is_sound &= Play(days, seed, session_length, days_before);
        return is_sound;
    }

    private static bool Play(int days, int seed, float session_length, int days_before)
    {
        string folder = $"out/endurance/{seed}";
        Directory.CreateDirectory(folder);
        string? save = days_before > 0 ? File.ReadAllText(NameSave(folder, days_before)) : null;
        using var host = Host.Headless(seed, save == null ? null : FindDate(save));
        host.ToleratesErrors = true;
        Game.Prepare();
        if (save != null) VostleUtil.GetProfile().GoOnWith(VostleUtil.GetProfile().Read(save)!, save);
        ReadyPlayer.Open();
        var data = VostleUtil.GetProfile().data;
        var sources = new SourceLog(VostleUtil.GetProfile());
        // Nobody who is patient walks again through what gives little.
        var config = new VostleAIConfig { session_length = session_length, is_warping = false, outpost_chance = 1 };
        var bot = VostleAIHost.Place(config);
        for (int session = 1; session <= days * config.sessions_per_day; session++)
        {
            while (!(bot.ai?.num_sessions > session)) host.Frame(step);
            if (session % (7 * config.sessions_per_day) == 0)
            {
                int day = days_before + (int)(session / config.sessions_per_day);
                Console.WriteLine($"Seed {seed}: map {data.furthest_map_reached_idx} after {day} days");
                File.WriteAllText(NameSave(folder, day), ProfileJson.Write(data));
            }
            host.Away(config.TimeAway / Util.seconds_per_hour);
        }
        Keep(folder, sources);
        Console.WriteLine($"Seed {seed}: map {data.furthest_map_reached_idx} after {days_before + days} days, {host.Errors.Count} errors");
        foreach (string error in host.Errors.Take(3)) Console.WriteLine(error);
        return host.Errors.Count == 0;
    }

    private static string NameSave(string folder, int day) => Path.Combine(folder, $"day{day:000}.json");

    /// <summary>The clocks in a save must not lie in the future.</summary>
    private static DateTime FindDate(string save) => DateTime.SpecifyKind(default(DateTime).AddSeconds(ProfileJson.Read<VostleProfileData>(save).last_local_checkin_time + 1), DateTimeKind.Utc);

    private static void Keep(string folder, SourceLog sources)
    {
        foreach (var (name, bytes) in ((MemoryFiles)Storage.Files).All)
            if (name.StartsWith("ai_")) File.WriteAllBytes(Path.Combine(folder, name), bytes);
        sources.Save(Path.Combine(folder, "sources.csv"));
    }
}
