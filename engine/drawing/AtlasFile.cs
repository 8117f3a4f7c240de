/*
 * Stores a picture and the table of its sprites in one stream and reads both back. Write puts out
 * the version, the table, the size, the list of colours and then a Deflate stream with one 16-bit
 * colour number per pixel. Nothing in the stream names a field, so the readers must take them in
 * exactly the order and width in which Write puts them. The table stands uncompressed in front,
 * which lets the public ReadEntries stop after it. The stream stays open and belongs to the
 * caller.
 */
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// One texture with its sprites: first the table, which can be read alone, then the pixels as numbers of colours.
/// Pixel art has few colours, so a texture of 2048 x 2048 is read in a few milliseconds.
/// </summary>
public static class AtlasFile
{
    public const string Extension = ".atlas";

    /// <summary>The sprite (on no shelf) that plain fills are cut from. Every texture has one.</summary>
    public const string White = "white";

    /// <summary>
    /// ReadEntries refuses any other number, so a changed layout needs a new one here.
    /// </summary>
    private const int Version = 1;

    public static void Write(Stream file, Picture pixels, IReadOnlyCollection<AtlasEntry> entries)
    {
        using var writer = new BinaryWriter(file, System.Text.Encoding.UTF8, leaveOpen: true);
        writer.Write(Version);
        writer.Write(entries.Count);
        foreach (var entry in entries)
        {
            writer.Write(entry.Shelf);
            writer.Write(entry.Name);
            // Each number must fit 16 bits, 0 to 65535, as ReadEntries takes back five ushorts in
            // this order.
            foreach (int number in (int[])[entry.X, entry.Y, entry.Width, entry.Height, entry.Border]) writer.Write((ushort)number);
            writer.Write(entry.PivotX);
            writer.Write(entry.PivotY);
            writer.Write(entry.Tiled);
        }

        var numbers = new Dictionary<uint, ushort>();
        var indexed = new ushort[pixels.Pixels.Length];
        for (int i = 0; i < indexed.Length; i++)
        {
            // Pixels with alpha 0 all count as colour 0, so 0x00FFFFFF and 0x00000000 share one
            // number.
            uint pixel = pixels.Pixels[i] >> 24 == 0 ? 0 : pixels.Pixels[i];
            if (!numbers.TryGetValue(pixel, out ushort number))
            {
                // Tested before adding: with 65535 colours known the next gets number 65535, the
                // last that fits, and one more throws.
                if (numbers.Count > ushort.MaxValue) throw new InvalidDataException("a texture holds at most 65536 colours");
                numbers[pixel] = number = (ushort)numbers.Count;
            }
            indexed[i] = number;
        }
        writer.Write(pixels.Width);
        writer.Write(pixels.Height);
        writer.Write(numbers.Count);
        // Position is meaning here: the first colour written is number 0. This relies on a
        // Dictionary from which nothing is removed listing its keys as they were added.
        foreach (uint colour in numbers.Keys) writer.Write(colour);
        writer.Flush();

        // Disposed when the method ends, which writes out the last compressed bytes.
        using var packed = new DeflateStream(file, CompressionLevel.SmallestSize, leaveOpen: true);
        packed.Write(MemoryMarshal.AsBytes(indexed.AsSpan()));
    }

    /// <summary>Only the table: enough to know which sprites a texture holds.</summary>
    public static AtlasEntry[] ReadEntries(Stream file)
    {
        using var reader = new BinaryReader(file, System.Text.Encoding.UTF8, leaveOpen: true);
        return ReadEntries(reader);
    }

    public static (Picture Pixels, AtlasEntry[] Entries) Read(Stream file)
    {
        using var reader = new BinaryReader(file, System.Text.Encoding.UTF8, leaveOpen: true);
        var entries = ReadEntries(reader);
        var picture = new Picture(reader.ReadInt32(), reader.ReadInt32());
        var colours = new uint[reader.ReadInt32()];
        // Going past the reader to its stream works because BinaryReader doesn't read ahead of
        // what it returns.
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(colours.AsSpan()));
        // Deflate reads its source in blocks, so the file's position afterwards need not be the
        // end of the texture.
        using var packed = new DeflateStream(file, CompressionMode.Decompress, leaveOpen: true);
        Unpack(packed, picture.Pixels, colours);
        return (picture, entries);
    }

    private static AtlasEntry[] ReadEntries(BinaryReader reader)
    {
        if (reader.ReadInt32() != Version) throw new InvalidDataException("not a texture of this version");
        var entries = new AtlasEntry[reader.ReadInt32()];
        for (int i = 0; i < entries.Length; i++)
        {
            // Many sprites share a shelf, so interning keeps one string for each shelf name.
            var (shelf, name) = (string.Intern(reader.ReadString()), reader.ReadString());
            var (x, y, width, height, border) = (reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16());
            // Initialisers run in the order they are written, so moving the pivot or Tiled lines
            // would read the wrong bytes.
            entries[i] = new(shelf, name, x, y, width, height)
            {
                Border = border,
                PivotX = reader.ReadSingle(),
                PivotY = reader.ReadSingle(),
                Tiled = reader.ReadBoolean(),
            };
        }
        return entries;
    }

    // Runs once over millions of pixels, so it cannot wait to be optimised by use.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Unpack(Stream packed, Span<uint> pixels, uint[] colours)
    {
        var numbers = new ushort[32 * 1024];
        while (pixels.Length > 0)
        {
            // The last part may be shorter: 40000 pixels are read as 32768 and then 7232. A stream
            // that ends early throws.
            var part = numbers.AsSpan(0, Math.Min(numbers.Length, pixels.Length));
            packed.ReadExactly(MemoryMarshal.AsBytes(part));
            for (int i = 0; i < part.Length; i++) pixels[i] = colours[part[i]];
            pixels = pixels[part.Length..];
        }
    }
}
