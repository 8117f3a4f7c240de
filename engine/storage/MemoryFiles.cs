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

    public bool Exists(string name) => All.ContainsKey(name);

    public byte[] Read(string name)
    {
        if (Fails()) throw new IOException($"\"{name}\" can't be read");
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
    }

    public void Delete(string name)
    {
        if (Fails()) throw new IOException($"\"{name}\" can't be deleted");
        All.Remove(name);
    }

    private bool Fails()
    {
        Operations++;
        return Operations == FailsAt || StaysBroken && Operations > FailsAt;
    }
}
