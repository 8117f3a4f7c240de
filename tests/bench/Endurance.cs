using Engine;
using Vostle;

namespace Bench;

/// <summary>
/// Lets the bot play for weeks: nothing may fail, hang or be lost. The days really pass, with their quests, keys, offers and events.
/// What each seed has reached stands in a folder of its own.
/// </summary>
internal static class Endurance
{
    private const float step = 1 / 30f;

    public static bool Run(int days, int seeds, float session_length, int first_seed)
    {
        bool is_sound = true;
        for (int seed = first_seed; seed < first_seed + seeds; seed++) is_sound &= Play(days, seed, session_length);
        return is_sound;
    }

    private static bool Play(int days, int seed, float session_length)
    {
        using var host = Host.Headless(seed);
        host.ToleratesErrors = true;
        ReadyPlayer.Open();
        var data = VostleUtil.GetProfile().data;
        var sources = new SourceLog(VostleUtil.GetProfile());
        // Nobody who is patient walks again through what gives little.
        var config = new VostleAIConfig { session_length = session_length, is_warping = false, outpost_chance = 1 };
        var bot = VostleAIHost.Place(config);
        for (int session = 1; session <= days * config.sessions_per_day; session++)
        {
            while (!(bot.ai?.num_sessions > session)) host.Frame(step);
            if (session % (7 * config.sessions_per_day) == 0) Console.WriteLine($"Seed {seed}: map {data.furthest_map_reached_idx} after {session / config.sessions_per_day} days");
            host.Away(config.TimeAway / Util.seconds_per_hour);
        }
        Keep($"out/endurance/{seed}", sources);
        Console.WriteLine($"Seed {seed}: map {data.furthest_map_reached_idx} after {days} days, {host.Errors.Count} errors");
        foreach (string error in host.Errors.Take(3)) Console.WriteLine(error);
        return host.Errors.Count == 0;
    }

    private static void Keep(string folder, SourceLog sources)
    {
        Directory.CreateDirectory(folder);
        foreach (var (name, bytes) in ((MemoryFiles)Storage.Files).All)
            if (name.StartsWith("ai_")) File.WriteAllBytes(Path.Combine(folder, name), bytes);
        sources.Save(Path.Combine(folder, "sources.csv"));
    }
}
