using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Has the game's server check promo codes, and pays what they are worth.</summary>
public sealed class PromoCodeHost : Component
{
    private const string erase_code = "DO_WIPE_ALL_PLAYER_RECORDS";

    private readonly HashSet<string> codes_under_way = [];
    private BrisselClient client;

    /// <summary>False when the last code was refused without anybody having looked at it.</summary>
    public bool was_checked;
    public PlayScene play_scene;
    public QVIAPCatalogHost catalog;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    // Nobody steps this client, so its heat stays: whoever guesses codes has to open the settings again after four of them.
    // The answer counts even if the settings are closed by then: the server gives nothing twice.
    protected override void Created() => client = new(Gateway.Endpoint("/default/codes"), Gateway.ApiKey, play_scene);

    public void Redeem(string code, Action<bool> on_complete)
    {
        code = code.Trim().ToUpperInvariant();
        was_checked = true;
        if (Profile.HasRedeemedCode(code)) on_complete(false);
        else if (code == erase_code) ProfileReplacement.BeginNewGame();
        else if (!codes_under_way.Add(code)) on_complete(false);
        else client.CallRemoteMethod("redeem_code", new { code }, answer =>
        {
            codes_under_way.Remove(code);
            on_complete(Take(code, answer.result));
        }, failure =>
        {
            codes_under_way.Remove(code);
            was_checked = failure is { error.code: not (int)RPCMessage.ErrorCode.UNKNOWN };
            on_complete(false);
        });
    }

    /// <summary>All or nothing: a code whose reward can't be read may be tried again with a newer game.</summary>
    private bool Take(string code, JsonObject result)
    {
        VostleCodeReward reward;
        try { reward = VostleCodeReward.Read(result); }
        catch (JsonException e)
        {
            Log.Warning($"A code's reward can't be read: {e.Message}");
            return false;
        }
        if (Profile.HasRedeemedCode(code)) return false;
        Profile.RecordCodeRedemption(code);
        Payout(reward);
        return true;
    }

    public void Payout(VostleCodeReward reward)
    {
        if (reward.gold > 0) Profile.AddGold(reward.gold, SourcesAndSinks.CODE);
        if (reward.gems > 0) Profile.AddGems(reward.gems, SourcesAndSinks.CODE);
        if (reward.tickets > 0) Profile.AddTickets(reward.tickets, SourcesAndSinks.CODE);
        foreach (var kind in reward.characters)
            Profile.AddCharacterToInventory(Profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null), CharacterSourcesAndSinks.CODE, true);
        if (reward.product_id != "") catalog.Grant(reward.product_id);
    }
}
