namespace Engine;

public static class SafeWriting
{
    /// <summary>
    /// Whatever fails on the way, <paramref name="name"/> holds its old or its new content afterwards.
    /// Its old content is kept as <paramref name="backup"/> on request.
    /// </summary>
    public static void Replace(this IFiles files, string name, byte[] bytes, string? backup = null)
    {
        string fresh = WriteBeside(files, name, bytes);
        if (backup != null && files.Exists(name)) files.Move(WriteBeside(files, backup, files.Read(name)), backup);
        files.Move(fresh, name);
    }

    private static string WriteBeside(IFiles files, string name, byte[] bytes)
    {
        string fresh = name + ".tmp";
        try
        {
            files.Write(fresh, bytes);
            // Some disks report success and keep something else.
            if (!files.Read(fresh).AsSpan().SequenceEqual(bytes)) throw new IOException($"\"{fresh}\" doesn't hold what was written");
        }
        catch
        {
            // Half a file is of no use, and a full disk needs the room.
            files.Delete(fresh);
            throw;
        }
        return fresh;
    }
}
