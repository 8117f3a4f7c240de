using System.Security.Cryptography;
using System.Text;

namespace Vostle;

/// <summary>A checksum in the save's last key. Without it, a digit that a disk has flipped would pass for the player's gold.</summary>
internal static class SaveSeal
{
    private static readonly int length = Make([]).Length;
    private const int hash_start = 2 + 2 * SHA256.HashSizeInBytes;

    /// <summary>Takes a record as JSON.</summary>
    public static byte[] Close(byte[] json) => [.. json.AsSpan(..^1), .. Make(json.AsSpan(..^1))];

    /// <summary>Not for saves that never had one: those of older games, and those from the cloud.</summary>
    public static bool IsBroken(ReadOnlySpan<byte> text)
    {
        // The key may be what is damaged, but without its quotation marks the save can't be read at all.
        bool is_sealed = text.Length > length && text[^1] == '}' && text[^2] == '"' && text[^(hash_start + 1)] == '"';
        return is_sealed && !text[^length..].SequenceEqual(Make(text[..^length]));
    }

    private static byte[] Make(ReadOnlySpan<byte> text) => Encoding.ASCII.GetBytes($",\"seal\":\"{Convert.ToHexStringLower(SHA256.HashData(text))}\"}}");
}
