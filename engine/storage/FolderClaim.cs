namespace Engine;

/// <summary>Two games in one folder would undo what each other has saved. Held until it is disposed or the process ends, however it ends.</summary>
public sealed class FolderClaim : IDisposable
{
    private const string FileName = "running", Knocks = "knock";

    /// <summary>What Linux, macOS and Windows say of a file that another program holds.</summary>
    private static readonly int[] heldErrors = [11, 35, unchecked((int)0x80070020)];

    private readonly string path, knock;
    private readonly Lock looking = new();
    private FileStream? file;
    private bool isGivenBack;

    private FolderClaim(string folder) => (path, knock) = (Path.Combine(folder, FileName), Path.Combine(folder, Knocks));

    /// <summary>None while another game holds it.</summary>
    public static FolderClaim? Take(string folder)
    {
        var claim = new FolderClaim(folder);
        try
        {
            Directory.CreateDirectory(folder);
            return claim.Hold() ? claim : null;
        }
        // Where nothing can be written, no other game writes either. A drive that answers later is claimed then.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return claim; }
    }

    /// <summary>Holds the file that is there now: the folder may have been deleted, or its drive has only come later. False while another game does.</summary>
    private bool Hold()
    {
        if (file != null && File.GetLastWriteTimeUtc(path) == File.GetLastWriteTimeUtc(file.SafeFileHandle)) return true;
        try
        {
            var found = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            file?.Dispose();
            file = found;
            // The one in an older copy of the folder, which may take the place of this one, has another time.
            File.SetLastWriteTimeUtc(file.SafeFileHandle, DateTime.UtcNow);
            return true;
        }
        // Where a drive rounds times, it is this game that holds it.
        catch (IOException e) when (heldErrors.Contains(e.HResult)) { return file != null; }
    }

    /// <summary>Tells the game that holds the folder that it was started a second time.</summary>
    public static void Knock(string folder)
    {
        try { File.Create(Path.Combine(folder, Knocks)).Dispose(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"The running game can't be told: {e.Message}"); }
    }

    /// <summary>Whether the game was started again since the last question. Asked all the time, which also keeps the claim.</summary>
    public bool WasKnocked()
    {
        // On a slow drive, the questions would pile up.
        if (!looking.TryEnter()) return false;
        try
        {
            if (isGivenBack || !Hold() || !File.Exists(knock)) return false;
            File.Delete(knock);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }
        finally { looking.Exit(); }
    }

    /// <summary>A question that comes later, from a timer that hasn't heard of the end yet, is answered with no.</summary>
    public void Dispose()
    {
        lock (looking)
        {
            isGivenBack = true;
            file?.Dispose();
        }
    }
}
