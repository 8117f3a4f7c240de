using System.Diagnostics;

namespace Engine;

/// <summary>Files under one folder, readable by their user only.</summary>
public sealed class DiskFiles(string folder) : IFiles
{
    /// <summary>Milliseconds.</summary>
    private const int BetweenTries = 50;
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    public string Folder { get; } = Path.GetFullPath(folder);

    public bool IsSlow => true;

    public bool Exists(string name)
    {
        if (File.Exists(PathOf(name))) return true;
        // File.Exists also says "no" when the folder can't be entered or the drive doesn't answer.
        try { File.GetAttributes(PathOf(name)); }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException) { }
        return false;
    }

    /// <summary>A virus scanner may hold a file for a moment, so it is tried again for a second.</summary>
    public byte[] Read(string name)
    {
        for (long begin = Stopwatch.GetTimestamp(); ; Thread.Sleep(BetweenTries))
        {
            try { return File.ReadAllBytes(PathOf(name)); }
            catch (IOException e) when (e is not (FileNotFoundException or DirectoryNotFoundException) && Stopwatch.GetElapsedTime(begin) < patience) { }
        }
    }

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
