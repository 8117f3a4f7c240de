namespace Engine;

/// <summary>Files under one folder, readable by their user only.</summary>
public sealed class DiskFiles(string folder) : IFiles
{
    public string Folder { get; } = Path.GetFullPath(folder);

    /// <summary>Off in runs that must repeat: nobody sees a frame that waits.</summary>
    public bool IsSlow { get; init; } = true;

    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[] Read(string name) => File.ReadAllBytes(PathOf(name));

    public void Write(string name, byte[] bytes)
    {
        string path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, BufferSize = 0 };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(bytes);
        file.Flush(flushToDisk: true);
    }

    public void Move(string from, string to) => File.Move(PathOf(from), PathOf(to), overwrite: true);

    public void Delete(string name)
    {
        if (Exists(name)) File.Delete(PathOf(name));
    }

    private string PathOf(string name) => Path.Combine(Folder, name);
}
