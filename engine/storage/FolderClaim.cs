namespace Engine;

/// <summary>Two games in one folder would undo what each other has saved. Held until it is disposed or the process ends, however it ends.</summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "running";

    /// <summary>EROFS: it says nothing of another game.</summary>
    private const int ReadOnlyDisk = 30;

    private readonly FileStream? file;

    private FolderClaim(FileStream? file) => this.file = file;

    /// <summary>None while another game holds it.</summary>
    public static FolderClaim? Take(string folder)
    {
        string path = Path.Combine(folder, FileName);
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException e) when (File.Exists(path) && e.HResult != ReadOnlyDisk) { return null; }
        // Where nothing can be written, nobody else does either.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return new(null); }
    }

    public void Dispose() => file?.Dispose();
}
