/*
 * Signs the player in for CloudSaviorPlugin, which asks for a session before each call about
 * saves. Authenticate takes the stored session if it belongs to the signed-in account; else it
 * signs in, gets a code and trades it in Login for a new session.
 */
using Engine;

namespace Vostle;

/// <summary>Signs in with the platform's account.</summary>
public sealed class AccountSaviorPlugin(BrisselClient client) : CloudSaviorPlugin(client)
{
    /// <summary>Names who began the session. It stays on this device: a session belongs to a player, not to a save.</summary>
    private const string SessionOwner = "save_session_user_id";

    private int auth_codes_issued;

    private static IPlayerAccount Account => LocalAccount.current;

    public override void Authenticate(Action<string, string> on_success, Action<string> on_failure)
    {
        var profile = VostleUtil.GetProfile();
        if (Account.IsSignedIn && profile.data.save_session_id is { Length: > 0 } session && Prefs.GetText(SessionOwner) == Account.Id)
        {
            on_success(Account.Id, session);
            return;
        }
        Account.SignIn(is_signed_in =>
        {
            if (is_signed_in) GetAuthCode(auth_code => Login(auth_code, on_success, on_failure));
            else on_failure("sign-in failed");
        });
    }

    /// <summary>No code is sent twice.</summary>
    private void GetAuthCode(Action<string> on_complete)
    {
        // Just the first request may use the code that the account already holds, and only if it
        // is not the one noted at the last login; later requests renew it.
        bool is_first = auth_codes_issued++ == 0;
        if (is_first && Account.AuthCode != "" && Account.AuthCode != VostleUtil.GetProfile().data.last_used_auth_code) on_complete(Account.AuthCode);
        else Account.RenewAuthCode(on_complete);
    }

    private void Login(string auth_code, Action<string, string> on_success, Action<string> on_failure)
    {
        var profile = VostleUtil.GetProfile();
        string user_id = Account.Id;
        // Noted before the server answers, so a code counts as used even when the login fails.
        profile.data.last_used_auth_code = auth_code;
        profile.data.last_username = Account.Name;
        BeginSession("play_login", new { user_id, auth_code }, user_id, (_, session_id) =>
        {
            Prefs.Set(SessionOwner, user_id);
            on_success(user_id, session_id);
        }, on_failure);
    }
}
