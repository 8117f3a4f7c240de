using System.Security.Cryptography;
using System.Text;

namespace Vostle;

/// <summary>A checksum in a record's last key. Without it, a digit that a disk has flipped would pass for the player's gold.</summary>
internal static class SaveSeal
{
    public const string key = "seal";

    private static readonly int length = Make([]).Length;
    /// <summary>Counted from the end of the text.</summary>
    private const int hash_start = 2 + 2 * SHA256.HashSizeInBytes;

    /// <summary>Takes a record as JSON.</summary>
    public static byte[] Close(byte[] json) => [.. json.AsSpan(..^1), .. Make(json.AsSpan(..^1))];

    /// <summary>
    /// Whether a save has a seal: those of older games and those from the cloud have none.
    /// The key may be what is damaged, but without its quotation marks the save can't be read at all.
    /// </summary>
    public static bool IsThere(ReadOnlySpan<byte> text) => text.Length > length && text[^1] == '}' && text[^2] == '"' && text[^(hash_start + 1)] == '"';

    public static bool IsBroken(ReadOnlySpan<byte> text) => !text[^length..].SequenceEqual(Make(text[..^length]));

    private static byte[] Make(ReadOnlySpan<byte> text) => Encoding.ASCII.GetBytes($",\"{key}\":\"{Convert.ToHexStringLower(SHA256.HashData(text))}\"}}");
}
