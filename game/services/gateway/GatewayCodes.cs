/*
 * Answers the redeem_code call from a fixed table: LocalGateway passes the method and its
 * parameters, and a reward goes back as JSON, or a GatewayException becomes the answer's error.
 */
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>The promo codes that the local gateway knows.</summary>
internal static class GatewayCodes
{
    private static readonly Dictionary<string, JsonObject> rewards = new()
    {
        ["FIRSTSTEPS"] = Reward(gold: 500),
        ["SPARKLE"]    = Reward(gems: 25),
        ["TREASURE"]   = Reward(gold: 2000, gems: 10, tickets: 1),
    };

    /// <summary>
    /// A JsonNode can have only one parent and the caller puts the result into its answer, so a
    /// clone goes out.
    /// </summary>
    public static JsonObject Call(string method, JsonObject @params) =>
        method == "redeem_code" && rewards.TryGetValue(GatewayParams.Text(@params, "code"), out var reward)
            ? reward.DeepClone().AsObject()
            : throw new GatewayException(GatewayException.NotFound, "no such code");

    private static JsonObject Reward(int gems = 0, int gold = 0, int tickets = 0) => new()
    {
        ["gems"] = gems,
        ["gold"] = gold,
        ["tickets"] = tickets,
        ["characters"] = new JsonArray(),
        ["product_id"] = "",
    };
}
