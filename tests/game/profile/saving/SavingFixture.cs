using System.Text;
using Engine;
using Vostle;

namespace Tests;

/// <summary>A disk with saves on it, and games that start from it one after another.</summary>
public abstract class SavingFixture : HostFixture
{
    protected const string Main = "DELETEME", Temporary = Main + ".tmp", Previous = Main + ".prev", Backup = Main + ".bak", Corrupt = Main + ".corrupt", Old = Main + ".old",
        Other = Main + ".other";

    protected MemoryFiles disk = new();
    protected readonly List<string> reports = [];
    protected int errors;

    protected SavingFixture()
    {
        HearReports((name, fields) => reports.Add(name == "error_dialog" ? $"{fields["what"]}" : name));
        _ = QVTime.instance;
    }

    /// <summary>Loads what is on the disk.</summary>
    protected VostleProfileModel Start()
    {
        Storage.Files = disk;
        errors = 0;
        var model = new VostleProfileModel();
        model.on_save_error += () => errors++;
        model.Init();
        return model;
    }

    /// <summary>Writes once for each amount of gold.</summary>
    protected VostleProfileModel Play(params int[] gold)
    {
        var model = Start();
        foreach (int amount in gold)
        {
            model.data.gold = amount;
            model.SaveLocalInstant();
        }
        return model;
    }

    /// <summary>The save of a game of its own.</summary>
    protected byte[] SaveOf(int gold, string player = "somebody")
    {
        var others = disk;
        disk = new();
        var model = Start();
        (model.data.guid, model.data.gold, model.data.total_gold_acquired) = (player, gold, gold);
        model.SaveLocalInstant();
        byte[] save = disk.All[Main];
        disk = others;
        return save;
    }

    /// <summary>A save's JSON, which begins with a brace whatever it is scrambled with.</summary>
    protected string ReadJson(string file = Main) => Encoding.UTF8.GetString(Scramble(disk.All[file]));

    protected void WriteJson(string json, string file = Main) => disk.All[file] = Scramble(Encoding.UTF8.GetBytes(json));

    /// <summary>What a game that starts from this file alone finds.</summary>
    protected int GoldIn(string file) => (int)new VostleProfileModel().Read(ReadJson(file))!.data.gold;

    private byte[] Scramble(byte[] bytes) => Util.XOREncrypt(bytes, key ??= FindKey());

    private static byte? key;

    private byte FindKey()
    {
        var disk = this.disk;
        this.disk = new();
        Play(1);
        byte found = (byte)(this.disk.All[Main][0] ^ '{');
        this.disk = disk;
        return found;
    }
}
