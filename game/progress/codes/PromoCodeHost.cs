using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Has the game's server check promo codes, and pays what they are worth.</summary>
public sealed class PromoCodeHost : Component
{
    private const string erase_code = "DO_WIPE_ALL_PLAYER_RECORDS";
    private const string invalid_code = "Invalid code. It may be expired or fake. Official codes are only released by @vostle.";
    private const string not_now = "This reward can't be delivered now. Please try the code again later.";

    private BrisselClient client;

    /// <summary>Why the last code has brought nothing.</summary>
    public string refusal = invalid_code;
    public PlayScene play_scene;
    public QVIAPCatalogHost catalog;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    // Nobody steps this client, so its heat stays: whoever guesses codes has to open the settings again after four of them.
    // The answer counts even if the settings are closed by then: the server gives nothing twice.
    protected override void Created() => client = new(Gateway.Endpoint("/default/codes"), Gateway.ApiKey, play_scene);

    public void Redeem(string code, Action<bool> on_complete)
    {
        code = code.Trim().ToUpperInvariant();
        refusal = invalid_code;
        if (Profile.HasRedeemedCode(code)) on_complete(false);
        else if (code == erase_code) ProfileReplacement.BeginNewGame();
        else client.CallRemoteMethod("redeem_code", new { code }, answer => on_complete(Take(code, answer.result)), _ => on_complete(false));
    }

    /// <summary>All or nothing: what can't be read or handed over now may be tried again later.</summary>
    private bool Take(string code, JsonObject result)
    {
        VostleCodeReward reward;
        try { reward = VostleCodeReward.Read(result); }
        catch (JsonException e)
        {
            Log.Warning($"A code's reward can't be read: {e.Message}");
            return false;
        }
        // The same code may have been sent again before its first answer came.
        if (Profile.HasRedeemedCode(code)) return false;
        if (catalog.GetProductByID(reward.product_id) is BaseProduct product && !product.CanFulfill())
        {
            refusal = not_now;
            return false;
        }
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
