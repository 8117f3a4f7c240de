/*
 * Turns a Picture into the bytes of a PNG file and back. Write stores the rows unfiltered,
 * compresses them and wraps them in three chunks with checksums. Read checks signature and header,
 * joins the compressed chunks, and lets Unfilter restore the rows while they are unpacked. Both
 * rely on a pixel having red in its lowest byte: in little-endian order it becomes red, green,
 * blue, alpha, as PNG wants it.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>Reads and writes PNG files of our own kind: 8 bits a channel, red green blue alpha, not interlaced.</summary>
public static class Png
{
    private static readonly byte[] signature = [137, 80, 78, 71, 13, 10, 26, 10];
    private static readonly uint[] checksums = MakeChecksums();

    public static void Save(Picture picture, string path) => File.WriteAllBytes(path, Write(picture));

    public static byte[] Write(Picture picture, CompressionLevel level = CompressionLevel.Optimal)
    {
        int stride = picture.Width * 4;
        // Each row has one more byte in front for its filter; it stays 0, which means none.
        var rows = new byte[picture.Height * (stride + 1)];
        for (int y = 0; y < picture.Height; y++)
        {
            var row = rows.AsSpan(y * (stride + 1) + 1, stride);
            for (int x = 0; x < picture.Width; x++) BinaryPrimitives.WriteUInt32LittleEndian(row[(x * 4)..], picture[x, y]);
        }
        using var packed = new MemoryStream();
        // Must be closed before packed is used, as closing writes the last block and the checksum
        // of the zlib stream.
        using (var zip = new ZLibStream(packed, level, leaveOpen: true)) zip.Write(rows);

        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.Height);
        // 8 bits a channel, then colour type 6, RGBA. The last three bytes stay 0: Deflate, the
        // standard filters, no interlacing.
        header[8] = 8;
        header[9] = 6;

        using var file = new MemoryStream();
        file.Write(signature);
        WriteChunk(file, "IHDR", header);
        // The buffer may be longer than what was written, so it is cut to Length.
        WriteChunk(file, "IDAT", packed.GetBuffer().AsSpan(0, (int)packed.Length));
        WriteChunk(file, "IEND", []);
        return file.ToArray();
    }

    public static Picture Read(ReadOnlySpan<byte> file)
    {
        // 33 bytes are the signature (8) and the whole header chunk: length 4, name 4, data 13,
        // checksum 4. The data therefore starts at 16.
        if (file.Length < 33 || !file[..8].SequenceEqual(signature)) throw new InvalidDataException("not a PNG file");
        var header = file.Slice(16, 13);
        if (header[8] != 8 || header[9] != 6 || header[12] != 0) throw new InvalidDataException("only 8-bit RGBA pictures without interlacing are read");
        var picture = new Picture(BinaryPrimitives.ReadInt32BigEndian(header), BinaryPrimitives.ReadInt32BigEndian(header[4..]));

        using var packed = new MemoryStream();
        for (int at = 8; at + 8 <= file.Length;)
        {
            int length = BinaryPrimitives.ReadInt32BigEndian(file[at..]);
            // The image may be spread over several IDAT chunks that form a single zlib stream, so
            // they are joined before unpacking. Other chunks are passed over.
            if (file.Slice(at + 4, 4).SequenceEqual("IDAT"u8)) packed.Write(file.Slice(at + 8, length));
            // 12 is the length, name and checksum around the data.
            at += length + 12;
        }
        packed.Position = 0;
        using var zip = new ZLibStream(packed, CompressionMode.Decompress);
        Unfilter(zip, picture);
        return picture;
    }

    private static void Unfilter(Stream rows, Picture picture)
    {
        int stride = picture.Width * 4;
        // The row above the first counts as zeros, which a new array already holds.
        byte[] row = new byte[stride + 1], above = new byte[stride + 1];
        for (int y = 0; y < picture.Height; y++)
        {
            rows.ReadExactly(row);
            if (row[0] != 0)
                for (int i = 1; i <= stride; i++)
                {
                    // Byte 0 is the filter, so the first pixel is bytes 1 to 4 and has nothing to
                    // its left.
                    int left = i > 4 ? row[i - 4] : 0, up = above[i], corner = i > 4 ? above[i - 4] : 0;
                    // Works in place, since the bytes to the left are already restored. Sums wrap
                    // at 256: 250 + 10 gives 4.
                    row[i] += (byte)(row[0] switch { 1 => left, 2 => up, 3 => (left + up) / 2, _ => Nearest(left, up, corner) });
                }
            for (int x = 0; x < picture.Width; x++) picture[x, y] = BinaryPrimitives.ReadUInt32LittleEndian(row.AsSpan(1 + x * 4));
            (row, above) = (above, row);
        }
    }

    /// <summary>
    /// Picks the neighbour closest to left + up - corner; ties go to left, then up. For 10, 20 and
    /// 12 the guess is 18, so up wins.
    /// </summary>
    private static int Nearest(int left, int up, int corner)
    {
        int guess = left + up - corner, a = Math.Abs(guess - left), b = Math.Abs(guess - up), c = Math.Abs(guess - corner);
        return a <= b && a <= c ? left : b <= c ? up : corner;
    }

    private static void WriteChunk(Stream file, string name, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        var letters = Encoding.ASCII.GetBytes(name);
        file.Write(letters);
        file.Write(data);
        // The checksum covers name and data but not the length; it starts with all bits set and is
        // inverted at the end.
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Checksum(Checksum(uint.MaxValue, letters), data));
        file.Write(number);
    }

    /// <summary>
    /// Takes the sum so far, so that separate pieces can be chained as if they were one.
    /// </summary>
    private static uint Checksum(uint sum, ReadOnlySpan<byte> data)
    {
        foreach (byte b in data) sum = checksums[(byte)sum ^ b] ^ sum >> 8;
        return sum;
    }

    /// <summary>
    /// Entry i is what eight single-bit steps of CRC-32 make of i, so Checksum can go byte by byte.
    /// </summary>
    private static uint[] MakeChecksums()
    {
        var table = new uint[256];
        for (uint i = 0; i < 256; i++)
        {
            uint value = i;
            for (int bit = 0; bit < 8; bit++) value = (value & 1) != 0 ? value >> 1 ^ 0xEDB88320 : value >> 1;
            table[i] = value;
        }
        return table;
    }
}
