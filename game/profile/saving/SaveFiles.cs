using System.Security.Cryptography;
using Engine;

namespace Vostle;

/// <summary>The save file and its older states. Whatever fails at whatever moment, one of them is whole.</summary>
internal sealed class SaveFiles(IFiles files, string name)
{
    public string Main { get; } = name;
    public string Temporary { get; } = name + ".tmp";

    /// <summary>The save before the last one.</summary>
    public string Previous { get; } = name + ".prev";
    public string Backup { get; } = name + ".bak";

    /// <summary>The checksum of what this game has last read from or written to the save; none while that is unsure.</summary>
    private byte[]? own;

    /// <summary>A disk that is slow must not hold up a frame.</summary>
    public bool IsSlow => files.IsSlow;

    public bool Exists(string file) => files.Exists(file);

    public byte[] Read(string file)
    {
        byte[] bytes = files.Read(file);
        if (file == Main) own = SHA256.HashData(bytes);
        return bytes;
    }

    /// <summary>Those that are there, the newest first.</summary>
    public string[] GetAll() => [.. new[] { Main, Temporary, Previous, Backup }.Where(files.Exists)];

    public void Write(byte[] bytes, bool keeps_backup)
    {
        files.Write(Temporary, bytes);
        // Some disks report success and keep something else.
        if (!files.Read(Temporary).AsSpan().SequenceEqual(bytes)) throw new IOException($"\"{Temporary}\" doesn't hold what was written");
        if (files.Exists(Main))
        {
            // The player may have started it twice, and each would undo what the other has saved.
            if (own != null && !SHA256.HashData(files.Read(Main)).AsSpan().SequenceEqual(own)) throw new IOException("another game writes the same save");
            own = null;
            // The backup is then the newest old state, and an older one must not come before it.
            if (keeps_backup) files.Delete(Previous);
            files.Move(Main, keeps_backup ? Backup : Previous);
        }
        files.Move(Temporary, Main);
        own = SHA256.HashData(bytes);
    }

    /// <summary>Makes an older state the save; the damaged ones are kept.</summary>
    public void Restore(string file, IEnumerable<string> damaged)
    {
        foreach (string one in damaged) PutAside(one);
        if (file == Main) return;
        files.Move(file, Main);
        own = null;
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

    /// <summary>On a full disk every try would else leave another torn copy.</summary>
    private void Keep(byte[] bytes, string ending)
    {
        files.Write(Temporary, bytes);
        files.Move(Temporary, FreeName(ending));
    }

    public void Delete() => files.Delete(Main);

    private string FreeName(string ending)
    {
        string free = Main + ending;
        for (int i = 2; files.Exists(free); i++) free = Main + ending + i;
        return free;
    }
}
