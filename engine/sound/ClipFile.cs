/*
 * Write and Read mirror each other: one byte counts the takes, and Recording codes each of them in
 * turn.
 */
namespace Engine;

/// <summary>A clip as a file: the number of takes, then the takes.</summary>
public static class ClipFile
{
    public const string Ending = ".clip";

    public static byte[] Write(params Recording[] takes)
    {
        using var bytes = new MemoryStream();
        using var file = new BinaryWriter(bytes);
        file.Write((byte)takes.Length);
        foreach (var take in takes) take.Write(file);
        return bytes.ToArray();
    }

    public static Recording[] Read(byte[] bytes)
    {
        // A file cut short inside a number throws EndOfStreamException, which becomes
        // InvalidDataException below; one cut inside the packed bytes fails the length check in
        // Recording's constructor.
        using var file = new BinaryReader(new MemoryStream(bytes));
        try
        {
            var takes = new Recording[file.ReadByte()];
            for (int i = 0; i < takes.Length; i++) takes[i] = Recording.Read(file);
            return takes.Length > 0 ? takes : throw new InvalidDataException("no sound");
        }
        catch (EndOfStreamException) { throw new InvalidDataException("damaged sound"); }
    }
}
