using System.Security.Cryptography;
using Engine;

namespace Vostle;

/// <summary>The save file and its older states. Whatever fails at whatever moment, one of them is whole.</summary>
internal sealed class SaveFiles(IFiles files, string name)
{
    private const string other = ".other";
    private const int most_others = 6;

    public string Main { get; } = name;
    public string Temporary { get; } = name + ".tmp";

    /// <summary>The save before the last one.</summary>
    public string Previous { get; } = name + ".prev";
    public string Backup { get; } = name + ".bak";

    /// <summary>The checksums of the files as they were read last.</summary>
    private readonly Dictionary<string, string> read = [];

    /// <summary>The checksums of what the save may hold by this game's doing: what it was loaded from, or has written. None before there was a save.</summary>
    private readonly HashSet<string> own = [];

    /// <summary>Where the last of several foreign saves is put.</summary>
    private string? last_other;

    /// <summary>How often another save had taken the place of this game's.</summary>
    public int num_intrusions;

    /// <summary>A disk that is slow must not hold up a frame.</summary>
    public bool IsSlow => files.IsSlow;

    public bool Exists(string file) => files.Exists(file);

    public byte[] Read(string file)
    {
        byte[] bytes = files.Read(file);
        read[file] = Sum(bytes);
        return bytes;
    }

    /// <summary>Those that are there, the newest first.</summary>
    public string[] GetAll() => [.. new[] { Main, Temporary, Previous, Backup }.Where(files.Exists)];

    private static string Sum(byte[] bytes) => Convert.ToHexString(SHA256.HashData(bytes));

    /// <summary>
    /// Whether a save lies there that this game has neither read nor written: the drive answers only now, another program has changed the file,
    /// or the player has started the game on two computers that share it.
    /// </summary>
    public bool IsForeign()
    {
        if (!files.Exists(Main)) return own.Count == 0 && (files.Exists(Previous) || files.Exists(Backup));
        try { return !own.Contains(Sum(files.Read(Main))); }
        // It can be put aside all the same.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return true; }
    }

    /// <summary>
    /// Puts a foreign save out of the way, and its older states when none of them is this game's.
    /// A game that goes on elsewhere comes again and again: its first state is kept, and its last one.
    /// </summary>
    public void PutForeignAside()
    {
        foreach (string file in own.Count > 0 ? [Main] : GetAll())
            files.Move(file, num_intrusions == 0 ? NameOther() : last_other ??= NameOther());
        num_intrusions++;
    }

    /// <summary>Keeps this game's own state when the foreign save goes on in its place.</summary>
    public void KeepOwn(byte[] bytes) => files.Replace(NameOther(), bytes);

    /// <summary>Whoever plays on two computers meets the other's save every day: the oldest makes way.</summary>
    private string NameOther()
    {
        if (files.Exists(Main + other + most_others))
            for (int i = 2; i <= most_others; i++) files.Move(Main + other + i, Main + other + (i > 2 ? i - 1 : ""));
        return FreeName(other);
    }

    public void Write(byte[] bytes, bool keeps_backup)
    {
        files.Write(Temporary, bytes);
        // Some disks report success and keep something else.
        if (!files.Read(Temporary).AsSpan().SequenceEqual(bytes)) throw new IOException($"\"{Temporary}\" doesn't hold what was written");
        string sum = Sum(bytes);
        // A move may be reported as failed and have happened.
        own.Add(sum);
        if (files.Exists(Main))
        {
            // The backup is then the newest old state, and an older one must not come before it.
            if (keeps_backup) files.Delete(Previous);
            files.Move(Main, keeps_backup ? Backup : Previous);
        }
        files.Move(Temporary, Main);
        own.RemoveWhere(old => old != sum);
    }

    /// <summary>Makes an older state the save; the damaged ones are kept. May be tried again when it fails.</summary>
    public void Restore(string file, IEnumerable<string> damaged)
    {
        if (read.TryGetValue(file, out string? sum)) own.Add(sum);
        foreach (string one in damaged.Where(files.Exists)) PutAside(one);
        if (file != Main && files.Exists(file)) files.Move(file, Main);
    }

    public void PutAllAside()
    {
        foreach (string file in GetAll()) PutAside(file);
    }

    public void PutAside(string file) => files.Move(file, FreeName(".corrupt"));

    /// <summary>A copy of the save that nothing touches again.</summary>
    public void KeepCopy()
    {
        if (files.Exists(Main)) Keep(files.Read(Main), ".old");
    }

    /// <summary>Another game's save, which can be put into the place of this one.</summary>
    public void Keep(byte[] received) => Keep(received, ".received");

    private void Keep(byte[] bytes, string ending) => files.Replace(FreeName(ending), bytes);

    public void Delete() => files.Delete(Main);

    private string FreeName(string ending)
    {
        string free = Main + ending;
        for (int i = 2; files.Exists(free); i++) free = Main + ending + i;
        return free;
    }
}
