using System.Text;

namespace Engine;

/// <summary>The data folder. What can't be read or written throws an <see cref="IOException"/> or <see cref="UnauthorizedAccessException"/>.</summary>
public static class Storage
{
    /// <summary>In memory until the program names a folder.</summary>
    public static IFiles Files { get; set; } = new MemoryFiles();

    public static bool Exists(string name) => Files.Exists(name);

    /// <summary>None when there is no such file.</summary>
    public static byte[]? Read(string name) => Files.Exists(name) ? Files.Read(name) : null;

    public static string? ReadText(string name) => Read(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public static void Delete(string name) => Files.Delete(name);

    public static void Move(string from, string to) => Files.Move(from, to);

    /// <summary>As <see cref="SafeWriting.Replace"/>: afterwards the old or the new content is there.</summary>
    public static void Write(string name, byte[] bytes, string? backup = null) => Files.Replace(name, bytes, backup);

    public static void Write(string name, string text, string? backup = null) => Write(name, Encoding.UTF8.GetBytes(text), backup);
}
