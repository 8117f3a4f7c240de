/*
 * Orders and compares map addresses, so that progress can be measured with operators such as > and
 * saved through its converter. Compare carries the ordering operators and CompareTo, while Equals
 * carries == and !=. Both look at the same three fields, and so does the hash; a new field would
 * have to join all of them, the copying constructor and WorldChunkIndexConverter.
 */
using System.Text.Json.Serialization;

namespace Vostle;

/// <summary>Names one map: its world, the dimension of that world and the place along it, all counted from 0.</summary>
[JsonConverter(typeof(WorldChunkIndexConverter))]
public struct WorldChunkIndex(int depth_idx, int distance_idx, WorldID world_id)
    : IEquatable<WorldChunkIndex>, IComparable<WorldChunkIndex>
{
    public int depth_idx = depth_idx;
    public int distance_idx = distance_idx;
    public WorldID world_id = world_id;

    public WorldChunkIndex(WorldChunkIndex b) : this(b.depth_idx, b.distance_idx, b.world_id) { }

    /// <summary>
    /// The dimension isn't asked: place 0 of the regular world is home in each of them.
    /// </summary>
    public readonly bool IsHome() => world_id == WorldID.REGULAR && distance_idx == 0;

    /// <summary>What players read: "5", or "2|1" from the second dimension on.</summary>
    public override readonly string ToString() =>
        depth_idx < 1 ? $"{distance_idx + 1}" : $"{depth_idx + 1}|{distance_idx + 1}";

    /// <summary>-1, 0 or 1: by world, then dimension, then distance.</summary>
    public static int Compare(WorldChunkIndex a, WorldChunkIndex b) =>
        Math.Sign(((int)a.world_id, a.depth_idx, a.distance_idx).CompareTo(((int)b.world_id, b.depth_idx, b.distance_idx)));

    /// <summary>
    /// The world outranks the dimension, and that the distance: within one world (0, 9) comes
    /// before (1, 0).
    /// </summary>
    public readonly int CompareTo(WorldChunkIndex other) => Compare(this, other);

    public readonly bool Equals(WorldChunkIndex other) =>
        depth_idx == other.depth_idx && distance_idx == other.distance_idx && world_id == other.world_id;

    public override readonly bool Equals(object? obj) => obj is WorldChunkIndex other && Equals(other);

    /// <summary>
    /// Built from the fields that Equals compares, so equal addresses share a hash. Overflow wraps
    /// round instead of throwing.
    /// </summary>
    public override readonly int GetHashCode() =>
        unchecked((int)world_id - 2087829359 * depth_idx - 1521134295 * distance_idx - 559056843);

    public static bool operator ==(WorldChunkIndex a, WorldChunkIndex b) => a.Equals(b);
    public static bool operator !=(WorldChunkIndex a, WorldChunkIndex b) => !a.Equals(b);
    public static bool operator <(WorldChunkIndex a, WorldChunkIndex b) => Compare(a, b) < 0;
    public static bool operator >(WorldChunkIndex a, WorldChunkIndex b) => Compare(a, b) > 0;
    public static bool operator <=(WorldChunkIndex a, WorldChunkIndex b) => Compare(a, b) <= 0;
    public static bool operator >=(WorldChunkIndex a, WorldChunkIndex b) => Compare(a, b) >= 0;
}
