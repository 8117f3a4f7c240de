namespace Engine;

/// <summary>The few things that the game asks of a disk. Names may hold folders, parted by "/".</summary>
public interface IFiles
{
    /// <summary>The folder where the player finds the files; none when they are only in memory.</summary>
    string? Folder => null;

    /// <summary>Whether writing takes so long that it is better done beside the frames.</summary>
    bool IsSlow => false;

    /// <summary>False only when there is no such file. A folder or a drive that can't be looked into throws.</summary>
    bool Exists(string name);

    byte[] Read(string name);

    /// <summary>Comes back when the bytes are on the disk itself. When it fails, a torn file may be left.</summary>
    void Write(string name, byte[] bytes);

    /// <summary>Replaces what is there; afterwards either the old or the new file stands at <paramref name="to"/>.</summary>
    void Move(string from, string to);

    void Delete(string name);
}
