namespace Engine;

/// <summary>A disk in memory that can fail at any single operation, to see what is left afterwards.</summary>
public sealed class MemoryFiles : IFiles
{
    public Dictionary<string, byte[]> All { get; } = [];

    /// <summary>Reads, writes, moves and deletions so far.</summary>
    public int Operations { get; private set; }

    /// <summary>The operation with this number fails; a failing write leaves half of its bytes.</summary>
    public int? FailsAt { get; set; }

    /// <summary>After the failure nothing works any more, as when the power is cut.</summary>
    public bool StaysBroken { get; set; }

    /// <summary>The drive isn't there yet: nothing is seen on it, and nothing can be written.</summary>
    public bool IsAway { get; set; }

    /// <summary>Files with a bad block in them.</summary>
    public HashSet<string> Unreadable { get; } = [];

    public bool Exists(string name) => !IsAway && All.ContainsKey(name);

    public byte[] Read(string name)
    {
        if (Fails() || Unreadable.Contains(name)) throw new IOException($"\"{name}\" can't be read");
        return All.TryGetValue(name, out var bytes) ? [.. bytes] : throw new FileNotFoundException(name);
    }

    public void Write(string name, byte[] bytes)
    {
        bool fails = Fails();
        if (!fails || Operations == FailsAt) All[name] = fails ? bytes[..(bytes.Length / 2)] : [.. bytes];
        if (fails) throw new IOException($"\"{name}\" can't be written");
    }

    public void Move(string from, string to)
    {
        if (Fails()) throw new IOException($"\"{from}\" can't be moved");
        if (!All.Remove(from, out var bytes)) throw new FileNotFoundException(from);
        All[to] = bytes;
        if (Unreadable.Remove(from)) Unreadable.Add(to);
        else Unreadable.Remove(to);
    }

    public void Delete(string name)
    {
        if (Fails()) throw new IOException($"\"{name}\" can't be deleted");
        All.Remove(name);
    }

    private bool Fails()
    {
        Operations++;
        return IsAway || Operations == FailsAt || StaysBroken && Operations > FailsAt;
    }
}
