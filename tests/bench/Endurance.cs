using Engine;
using Vostle;

namespace Bench;

/// <summary>Lets the bot play for weeks: nothing may fail, hang or be lost. What each seed has reached stands in a folder of its own.</summary>
internal static class Endurance
{
    private const float step = 1 / 30f;

    public static bool Run(int days, int seeds, float session_length)
    {
        bool is_sound = true;
        for (int seed = 1; seed <= seeds; seed++)
        {
            using var host = Host.Headless(seed);
            host.ToleratesErrors = true;
            ReadyPlayer.Open();
            var bot = VostleAIHost.Place(new() { session_length = session_length });
            while (!(bot.ai?.num_sessions > days * bot.config.sessions_per_day)) host.Frame(step);
            Keep($"out/endurance/{seed}");
            var data = VostleUtil.GetProfile().data;
            Console.WriteLine($"Seed {seed}: map {data.furthest_map_reached_idx} after {days} days, {host.Errors.Count} errors");
            foreach (string error in host.Errors.Take(3)) Console.WriteLine(error);
            is_sound &= host.Errors.Count == 0;
        }
        return is_sound;
    }

    private static void Keep(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var (name, bytes) in ((MemoryFiles)Storage.Files).All)
            if (name.StartsWith("ai_")) File.WriteAllBytes(Path.Combine(folder, name), bytes);
    }
}
