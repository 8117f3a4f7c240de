using System.Security.Cryptography;
using Engine;

namespace Vostle;

/// <summary>The save file and its older states. Whatever fails at whatever moment, one of them is whole.</summary>
internal sealed class SaveFiles(IFiles files, string name, Func<byte[], byte[], bool> goes_on)
{
    private const string other = ".other";

    public string Main { get; } = name;
    public string Temporary { get; } = name + ".tmp";

    /// <summary>The save before the last one.</summary>
    public string Previous { get; } = name + ".prev";
    public string Backup { get; } = name + ".bak";

    /// <summary>The checksums of the files as they were read last.</summary>
    private readonly Dictionary<string, string> read = [];

    /// <summary>The checksums of what the save may hold by this game's doing: what it was loaded from, or has written. None before there was a save.</summary>
    private readonly HashSet<string> own = [];

    /// <summary>The last of several foreign saves, and where it was put.</summary>
    private (string file, byte[] save)? last_other;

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
    public bool IsForeign() => files.Exists(Main) ? !HoldsOwn() : own.Count == 0 && (files.Exists(Previous) || files.Exists(Backup));

    /// <summary>Whether the save is there as this game has read or written it.</summary>
    public bool HoldsOwn() => SumOf(Main) is { } sum && own.Contains(sum);

    /// <summary>A file's checksum: none when there is no such file, or the disk can't read it. It can be put aside all the same.</summary>
    private string? SumOf(string file) => TryRead(file) is { } bytes ? Sum(bytes) : null;

    private byte[]? TryRead(string file)
    {
        try { return files.Read(file); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    /// <summary>Keeps this game's own state when the foreign save goes on in its place.</summary>
    public void KeepOwn(byte[] bytes) => Keep(bytes, other);

    /// <summary>
    /// Saves a new state. The save that was there becomes an older state, or is put aside when it is foreign. It stays until the new one is whole: a
    /// game that is killed meanwhile must find a save at its next start.
    /// </summary>
    public void Write(byte[] bytes, bool keeps_backup)
    {
        if (own.Count == 0 && IsForeign()) PutOlderStatesAside();
        // After a failed move, the newest state is there and nowhere else: only a whole one may replace it.
        files.Replace(Temporary, bytes);
        string sum = Sum(bytes);
        // Before the moves: one that is reported as failed may have happened, and the save is then no foreign one.
        own.Add(sum);
        if (IsForeign()) PutMainAside();
        if (files.Exists(Main))
        {
            // The backup is then the newest old state, and an older one must not come before it.
            if (keeps_backup) files.Delete(Previous);
            files.Move(Main, keeps_backup ? Backup : Previous);
        }
        files.Move(Temporary, Main);
        own.RemoveWhere(old => old != sum);
    }

    private void PutOlderStatesAside()
    {
        if (!files.Exists(Main)) num_intrusions++;
        foreach (string file in GetAll().Where(file => file != Main)) files.Move(file, FreeName(other));
    }

    /// <summary>A game that goes on elsewhere comes again and again: its first state is kept, and its last one. Whatever else comes is kept as well.</summary>
    private void PutMainAside()
    {
        byte[]? save = TryRead(Main);
        string place = FreeName(other);
        if (last_other is var (file, last) && save != null && goes_on(last, save) && TryRead(file).AsSpan().SequenceEqual(last)) place = file;
        files.Move(Main, place);
        if (num_intrusions++ > 0 && save != null) last_other = (place, save);
    }

    /// <summary>Makes an older state the save; the damaged ones are kept. May be tried again when it fails.</summary>
    public void Restore(string file, IEnumerable<string> damaged)
    {
        if (read.TryGetValue(file, out string? sum)) own.Add(sum);
        foreach (string one in damaged.Where(files.Exists)) PutAside(one);
        if (file != Main && files.Exists(file)) files.Move(file, Main);
    }

    /// <summary>Keeps the last state of a game that was killed before it could take its place.</summary>
    public void KeepUnplaced()
    {
        if (files.Exists(Temporary)) files.Move(Temporary, FreeName(other));
    }

    public void PutAllAside()
    {
        foreach (string file in GetAll()) PutAside(file);
    }

    public void PutAside(string file) => files.Move(file, FreeName(".corrupt"));

    /// <summary>A copy of the save that nothing touches again, and of a newer state that could not take its place.</summary>
    public void KeepCopy()
    {
        foreach (string file in new[] { Main, Temporary }.Where(files.Exists)) Keep(files.Read(file), ".old");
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
