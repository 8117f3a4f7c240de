namespace Engine;

/// <summary>Keeps in memory what is written until <see cref="Flush"/>: a fast game saves a thousand times a minute, and nobody reads that.</summary>
public sealed class HeldFiles(IFiles disk) : IFiles
{
    /// <summary>The new content of each file; none for a deleted one.</summary>
    private readonly Dictionary<string, byte[]?> held = [];

    public string? Folder => disk.Folder;

    public bool Exists(string name) => held.TryGetValue(name, out var bytes) ? bytes != null : disk.Exists(name);

    public byte[] Read(string name) => held.TryGetValue(name, out var bytes) ? [.. bytes ?? throw new FileNotFoundException(name)] : disk.Read(name);

    public void Write(string name, byte[] bytes) => held[name] = [.. bytes];

    public void Move(string from, string to) => (held[to], held[from]) = (Read(from), null);

    public void Delete(string name) => held[name] = null;

    /// <summary>Writes the last state of everything.</summary>
    public void Flush()
    {
        foreach (var (name, bytes) in held)
            if (bytes != null) disk.Replace(name, bytes);
        foreach (var (name, bytes) in held)
            if (bytes == null) disk.Delete(name);
        held.Clear();
    }
}
