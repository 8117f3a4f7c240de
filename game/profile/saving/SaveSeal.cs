using System.Security.Cryptography;
using System.Text;

namespace Vostle;

/// <summary>A checksum in the save's last key. Without it, a digit that a disk has flipped would pass for the player's gold.</summary>
internal static class SaveSeal
{
    private static readonly byte[] opening = Encoding.ASCII.GetBytes(",\"seal\":\""), closing = Encoding.ASCII.GetBytes("\"}");
    private static readonly int length = opening.Length + 2 * SHA256.HashSizeInBytes + closing.Length;

    /// <summary>Takes a record as JSON.</summary>
    public static byte[] Close(byte[] json)
    {
        var body = json.AsSpan(..^1);
        return [.. body, .. opening, .. Hash(body), .. closing];
    }

    /// <summary>Not for saves that never had one: those of older games, and those from the cloud.</summary>
    public static bool IsBroken(ReadOnlySpan<byte> text)
    {
        if (text.Length < length || !text[^length..].StartsWith(opening)) return false;
        return !text[(opening.Length + text.Length - length)..^closing.Length].SequenceEqual(Hash(text[..^length]));
    }

    private static byte[] Hash(ReadOnlySpan<byte> text) => Encoding.ASCII.GetBytes(Convert.ToHexStringLower(SHA256.HashData(text)));
}
