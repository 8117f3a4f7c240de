using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Vostle;

/// <summary>What a promo code is worth, as the game's server writes it.</summary>
public sealed class VostleCodeReward
{
    /// <summary>The server may call monsters by their numbers or by their names.</summary>
    private static readonly JsonSerializerOptions options = new(ProfileJson.Options) { Converters = { new JsonStringEnumConverter() } };

    public int gems;
    public int gold;
    public int tickets;
    public List<CharacterPersonality> characters = [];
    public string product_id = "";

    /// <exception cref="JsonException">It names something that this game doesn't have.</exception>
    public static VostleCodeReward Read(JsonObject result)
    {
        var reward = result.Deserialize<VostleCodeReward>(options)!;
        if (reward.characters.Exists(static kind => !CharacterDefStore.GetAll().ContainsKey(kind))) throw new JsonException("an unknown monster");
        return reward;
    }
}
