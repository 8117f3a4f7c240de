namespace Vostle;

/// <summary>The first portal signs nobody in for the game: whoever switches the backup on is a guest, and it goes off again.</summary>
public sealed class PorvSaviorPlugin(BrisselClient client) : CloudSaviorPlugin(client)
{
    public override void Authenticate(Action<string, string> on_success, Action<string> on_failure) => on_failure("guest");
}

public sealed class QuilletSaviorPlugin(BrisselClient client) : CloudSaviorPlugin(client)
{
    public override void Authenticate(Action<string, string> on_success, Action<string> on_failure)
    {
        bool is_ready = Quillet.Instance.HasInited();
        if (is_ready) VostleUtil.GetDialogue()?.Say("Please log in to Quillet Games to enable cloud backup.", 3, false);
        on_failure(is_ready ? "guest" : "uninited");
    }
}

/// <summary>Signs in with a ticket of the desktop's store, so nobody gets in where there is none.</summary>
public sealed class DesktopStoreSaviorPlugin(BrisselClient client) : CloudSaviorPlugin(client)
{
    public override void Authenticate(Action<string, string> on_success, Action<string> on_failure)
    {
        if (DesktopStoreManager.instance is not { } store || !store.IsLoggedOn())
        {
            on_failure("sign-in failed");
            return;
        }
        string user_id = store.GetAccountID();
        store.RequestAuthSessionTicket(
            ticket => BeginSession("store_login", new { user_id, ticket = Convert.ToHexString(ticket) }, user_id, on_success, on_failure),
            () => on_failure("sign-in failed"));
    }
}

/// <summary>For whoever works on the game: one player, whom the server knows by name.</summary>
public sealed class EditorSaviorPlugin(BrisselClient client) : CloudSaviorPlugin(client)
{
    private const string user_id = "editor_player";

    public override void Authenticate(Action<string, string> on_success, Action<string> on_failure)
    {
        if (VostleUtil.GetProfile().data.save_session_id is { Length: > 0 } session) on_success(user_id, session);
        else BeginSession("editor_login", new { user_id }, user_id, on_success, on_failure);
    }
}
