namespace Engine;

/// <summary>Two games in one folder would undo what each other has saved. Held until it is disposed or the process ends, however it ends.</summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "running", Knocks = "knock";

    /// <summary>The system's error for a disk that can't be written to (EROFS), which says nothing of another game.</summary>
    private const int ReadOnlyDisk = 30;

    private readonly FileStream? file;
    private readonly string knock;

    private FolderClaim(FileStream? file, string folder) => (this.file, knock) = (file, Path.Combine(folder, Knocks));

    /// <summary>None while another game holds it.</summary>
    public static FolderClaim? Take(string folder)
    {
        string path = Path.Combine(folder, FileName);
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), folder);
        }
        catch (IOException e) when (File.Exists(path) && e.HResult != ReadOnlyDisk) { return null; }
        // Where nothing can be written, nobody else does either.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return new(null, folder); }
    }

    /// <summary>Tells the game that holds the folder that it was started a second time.</summary>
    public static void Knock(string folder)
    {
        try { File.Create(Path.Combine(folder, Knocks)).Dispose(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"The running game can't be told: {e.Message}"); }
    }

    /// <summary>Whether the game was started again since the last question.</summary>
    public bool WasKnocked()
    {
        if (!File.Exists(knock)) return false;
        try { File.Delete(knock); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }
        return true;
    }

    public void Dispose() => file?.Dispose();
}
