/*
 * Reads and writes a map address as a JSON object of three whole numbers. Read starts from an
 * address of zeros and overwrites what it finds, so an absent key keeps its 0.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vostle;

/// <summary>A missing address, and whatever is missing of one, means the home base of the regular world.</summary>
public sealed class WorldChunkIndexConverter : JsonConverter<WorldChunkIndex>
{
    /// <summary>
    /// Lets a JSON null reach Read, which turns it into the address of zeros.
    /// </summary>
    public override bool HandleNull => true;

    public override WorldChunkIndex Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var idx = new WorldChunkIndex();
        if (reader.TokenType == JsonTokenType.Null) return idx;
        if (reader.TokenType != JsonTokenType.StartObject) throw new JsonException("a map address must be an object");
        // Each round starts on a key and ends on the last token of its value. {"distance_idx": 3}
        // gives depth 0, distance 3, world 0.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            string? key = reader.GetString();
            reader.Read();
            switch (key)
            {
                case "depth_idx": idx.depth_idx = reader.GetInt32(); break;
                case "distance_idx": idx.distance_idx = reader.GetInt32(); break;
                case "world_id": idx.world_id = (WorldID)reader.GetInt32(); break;
                // Steps over a whole nested value, so that its closing brace doesn't end the loop
                // early.
                default: reader.Skip(); break;
            }
        }
        return idx;
    }

    public override void Write(Utf8JsonWriter writer, WorldChunkIndex idx, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WriteNumber("depth_idx", idx.depth_idx);
        writer.WriteNumber("distance_idx", idx.distance_idx);
        // Saved as the enum's number: renaming a world is harmless, renumbering it changes what
        // old saves mean.
        writer.WriteNumber("world_id", (int)idx.world_id);
        writer.WriteEndObject();
    }
}
