/*
 * Stands in for a platform account with an id kept in Prefs and random sign-in codes. SignIn goes
 * through RenewAuthCode, which posts its work to the main thread, so AuthCode is set before
 * IsSignedIn turns true and the callback runs.
 */
using Engine;

namespace Vostle;

/// <summary>A player who has no account but this data folder.</summary>
public sealed class LocalAccount : IPlayerAccount
{
    private const string Key = "player_id";

    static LocalAccount() => Host.OnReset(static () => current = new LocalAccount());

    /// <summary>The account that the game asks.</summary>
    public static IPlayerAccount current = new LocalAccount();

    public bool IsSignedIn { get; private set; }

    public string Id
    {
        get
        {
            if (!Prefs.Has(Key)) Prefs.Set(Key, Guid.NewGuid().ToString("n"));
            return Prefs.GetText(Key);
        }
    }

    public string Name => "Player";

    public string AuthCode { get; private set; } = "";

    public void SignIn(Action<bool> on_complete) => RenewAuthCode(_ =>
    {
        IsSignedIn = true;
        on_complete(true);
    });

    public void RenewAuthCode(Action<string> on_complete) => MainThread.Post(() =>
    {
        // GatewaySaves accepts a code only once, so another login needs a new one.
        AuthCode = Guid.NewGuid().ToString("n");
        on_complete(AuthCode);
    });
}
