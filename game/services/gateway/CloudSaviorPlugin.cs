using System.Globalization;
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>Signs the player in and talks to the game's server about saves. Each edition signs in its own way.</summary>
public abstract class CloudSaviorPlugin(BrisselClient client)
{
    protected readonly BrisselClient client = client;

    public CloudSaveStatus status = CloudSaveStatus.NONE;

    /// <summary>A backup is on its way.</summary>
    public bool save_pending;

    /// <summary>The cloud's save after a conflict, as JSON.</summary>
    public string conflicting_cloud_save_str = "";

    /// <summary>The revision in the last backup. The game saves on while the player is signed in, so the profile may be further.</summary>
    public string? sent_revision;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>Gives the player's id and a session, or a reason.</summary>
    public abstract void Authenticate(Action<string, string> on_success, Action<string> on_failure);

    /// <summary>The last step of signing in: the server takes what proves who the player is.</summary>
    protected void BeginSession(string method, object proof, string user_id, Action<string, string> on_success, Action<string> on_failure) =>
        client.CallRemoteMethod(method, proof, success =>
        {
            string session_id = $"{success.result["session_id"]}";
            Profile.StartSaveSession(session_id);
            on_success(user_id, session_id);
        }, _ => on_failure("failed to authenticate on server"));

    public bool IsSavePending() => save_pending;

    public void Step(float dt) => client.Step(dt);

    /// <summary>Backs up. Calls back with success; else with the cloud's conflicting save, or "".</summary>
    public void Save(Action<bool, string> on_complete) => Back(is_forced: false, on_complete);

    /// <summary>Backs up over whatever the cloud holds.</summary>
    public void ForceSave(Action<bool, string> on_complete) => Back(is_forced: true, on_complete);

    /// <summary>Calls back with whether there is a save, and its JSON; or with false and what went wrong.</summary>
    public void CheckSaveExists(Action<bool, string> on_complete) => Ask("save_exists", [], on_complete, result =>
        $"{result["exists"]}" == "1" ? (true, Decode(result, "existing_data")) : (false, ""));

    public void GetSaveTransferCode(Action<bool, string> on_complete) =>
        Ask("get_transfer_code", new() { ["save"] = SaveCode.Encode(Profile.data) }, on_complete, result => (true, $"{result["code"]}"));

    public void UseSaveTransferCode(string code, Action<bool, string> on_complete) =>
        Ask("use_transfer_code", new() { ["code"] = code }, on_complete, result => (true, Decode(result, "save")));

    private void Back(bool is_forced, Action<bool, string> on_complete)
    {
        if (save_pending)
        {
            on_complete(false, "");
            return;
        }
        save_pending = true;
        Authenticate((user_id, session_id) =>
        {
            sent_revision = Profile.data.revision;
            JsonObject @params = new() { ["user_id"] = user_id, ["save"] = SaveCode.Encode(Profile.data) };
            if (is_forced) @params["force"] = 1;
            @params["session_id"] = session_id;
            client.CallRemoteMethod("save", @params,
                _ => End(CloudSaveStatus.GOOD, true, ""),
                failure => Fail(failure?.error));
        }, reason => End(reason == "guest" ? CloudSaveStatus.OFF : CloudSaveStatus.ERROR, false, reason));

        void Fail(RPCMessage.Error? error)
        {
            if (error?.code == GatewayException.SessionExpired) Profile.ExpireSaveSession();
            conflicting_cloud_save_str = error?.code == GatewayException.Conflict && !is_forced ? SaveCode.Decode(error.data) ?? "" : "";
            End(conflicting_cloud_save_str == "" ? CloudSaveStatus.ERROR : CloudSaveStatus.CONFLICT, false, conflicting_cloud_save_str);
        }

        void End(CloudSaveStatus how, bool success, string text)
        {
            status = how;
            if (success) conflicting_cloud_save_str = "";
            try { on_complete(success, text); }
            finally { save_pending = false; }
        }
    }

    private void Ask(string method, JsonObject @params, Action<bool, string> on_complete, Func<JsonObject, (bool, string)> read) =>
        Authenticate((user_id, session_id) =>
        {
            @params.Insert(0, "user_id", user_id);
            @params.Insert(1, "session_id", session_id);
            client.CallRemoteMethod(method, @params, success =>
            {
                var (is_there, text) = read(success.result);
                on_complete(is_there, text);
            }, failure =>
            {
                if (failure?.error.code == GatewayException.SessionExpired) Profile.ExpireSaveSession();
                on_complete(false, failure?.error.code.ToString(CultureInfo.InvariantCulture) ?? "null");
            });
        }, reason => on_complete(false, reason));

    private static string Decode(JsonObject result, string key) => SaveCode.Decode($"{result[key]}") ?? "";
}
