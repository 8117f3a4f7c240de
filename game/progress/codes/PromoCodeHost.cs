using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Has the game's server check promo codes, and pays what they are worth.</summary>
public sealed class PromoCodeHost : Component
{
    private const string erase_code = "DO_WIPE_ALL_PLAYER_RECORDS";

    private BrisselClient client;

    /// <summary>False when the last code was refused without anybody having looked at it.</summary>
    public bool was_checked;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    // Nobody steps this client, so its heat stays: whoever guesses codes has to open the settings again after four of them.
    protected override void Created() => client = new(Gateway.Endpoint("/default/codes"), Gateway.ApiKey, this);

    public void Redeem(string code, Action<bool> on_complete)
    {
        code = code.Trim().ToUpperInvariant();
        was_checked = true;
        if (Profile.HasRedeemedCode(code)) on_complete(false);
        else if (code == erase_code) ProfileReplacement.BeginNewGame();
        else client.CallRemoteMethod("redeem_code", new { code }, answer => on_complete(Take(code, answer.result)), failure =>
        {
            was_checked = failure is { error.code: not (int)RPCMessage.ErrorCode.UNKNOWN };
            on_complete(false);
        });
    }

    private bool Take(string code, JsonObject result)
    {
        try
        {
            var reward = ProfileJson.Read<VostleCodeReward>(result);
            Profile.RecordCodeRedemption(code);
            Payout(reward);
            return true;
        }
        catch (Exception e)
        {
            Log.Warning($"A code's reward can't be paid: {e.Message}");
            return false;
        }
    }

    public static void Payout(VostleCodeReward reward)
    {
        if (reward.gold > 0) Profile.AddGold(reward.gold, SourcesAndSinks.CODE);
        if (reward.gems > 0) Profile.AddGems(reward.gems, SourcesAndSinks.CODE);
        if (reward.tickets > 0) Profile.AddTickets(reward.tickets, SourcesAndSinks.CODE);
        foreach (var kind in reward.characters)
            Profile.AddCharacterToInventory(Profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null), CharacterSourcesAndSinks.CODE, true);
    }
}
