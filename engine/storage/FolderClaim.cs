namespace Engine;

/// <summary>Two games in one folder would undo what each other has saved. Held until it is disposed or the process ends, however it ends.</summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "running";

    private readonly FileStream? file;

    private FolderClaim(FileStream? file) => this.file = file;

    /// <summary>None while another game holds it.</summary>
    public static FolderClaim? Take(string folder)
    {
        string path = Path.Combine(folder, FileName);
        try
        {
            Directory.CreateDirectory(folder);
            // Only to read, or a disk that can't be written would look like another game.
            return new(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (IOException) when (File.Exists(path)) { return null; }
        // Where nothing can be written, nobody else does either.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return new(null); }
    }

    public void Dispose() => file?.Dispose();
}
