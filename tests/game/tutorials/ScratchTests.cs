using Engine;
using Vostle;

namespace Tests;

public sealed class ScratchTests
{
    [Fact]
    public void Look()
    {
        string folder = Environment.GetEnvironmentVariable("FIRST") ?? "/tmp/first/x";
        int minutes = int.Parse(Environment.GetEnvironmentVariable("MINUTES") ?? "2"), seed = int.Parse(Environment.GetEnvironmentVariable("SEED") ?? "1");
        int shots = int.Parse(Environment.GetEnvironmentVariable("SHOTS") ?? "0");
        Directory.CreateDirectory(folder);
        using var host = Host.Headless(seed);
        Game.Open();
        var player = new Newcomer(host, int.Parse(Environment.GetEnvironmentVariable("CHOICE") ?? "1"));
        VostleAnalytics.sink = (name, fields) => { if (name.Contains("tutorial")) File.AppendAllText(folder + "/log.txt", $"        {name} {fields["what"]}\n"); };
        string last = "", shown = "";
        WorldChunk? map = null;
        for (int i = 0; i < 2 * 60 * minutes; i++)
        {
            string done = player.Act();
            var scene = VostleUtil.GetPlayScene();
            var chunk = VostleUtil.GetWorld()?.GetCurrentChunk();
            var profile = VostleUtil.GetProfile();
            if (chunk != map && chunk != null)
            {
                map = chunk;
                File.AppendAllText(folder + "/log.txt", $"   {i / 2f,6} MAP {map.idx.distance_idx}: {string.Join(" | ", map.GetParties().Select(p => string.Join(" ", p.instance_members.Select(m => m.def.personality + (p.GetViewMembers().Find(v => v.instance == m)?.self_drop_forced == true ? "!" : "") + m.level))))}  queue {string.Join(" ", profile.data.forced_spawns.Select(f => f.character_id))}\n");
            }
            string line = $"{chunk?.idx.distance_idx} gold {profile.data.gold} own {profile.data.character_inventory.Count} | {done} | {Newcomer.Asked}";
            if ((done != "" || Newcomer.Asked != shown) && line != last) File.AppendAllText(folder + "/log.txt", $"{i / 2f,6} {line}\n");
            last = line;
            bool is_new = Newcomer.Asked != shown && Newcomer.Asked != "";
            shown = Newcomer.Asked;
            host.Run(0.5f, 1 / 30f);
            if (shots > 0 && (is_new || i % shots == 0)) host.Shot().Save($"{folder}/{i:00000}.png");
        }
    }
}
