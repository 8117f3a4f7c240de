using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Sign-in, cloud saves and their transfer to another player's account.</summary>
internal sealed class GatewaySaves(IFiles files)
{
    private const string FileName = "gateway.json", Copy = FileName + ".bak";
    /// <summary>How many saves are kept of those that others have taken the place of.</summary>
    private const int MostFormer = 3;

    /// <summary>Without letters and digits that are taken for each other.</summary>
    private const string CodeLetters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    private readonly GatewayState state = Load(files);

    public JsonObject Call(string method, JsonObject @params) => method switch
    {
        "play_login" => Login(@params),
        "save" => Save(@params),
        "save_exists" => SaveExists(@params),
        "get_transfer_code" => GetTransferCode(@params),
        "use_transfer_code" => UseTransferCode(@params),
        _ => throw new GatewayException(GatewayException.NotFound, "no such method"),
    };

    private JsonObject Login(JsonObject @params)
    {
        string user = GatewayParams.Text(@params, "user_id"), auth_code = GatewayParams.Text(@params, "auth_code");
        if (user == "" || auth_code == "" || !state.used_auth_codes.Add(auth_code))
            throw new GatewayException(GatewayException.Refused, "the sign-in code is used up");
        string session = Guid.NewGuid().ToString("n");
        state.user_by_session[session] = user;
        Keep();
        return new() { ["session_id"] = session };
    }

    private JsonObject Save(JsonObject @params)
    {
        string user = User(@params), encoded = GatewayParams.Text(@params, "save"), session = GatewayParams.Text(@params, "session_id");
        var save = GatewayParams.Save(encoded);
        bool is_forced = @params.ContainsKey("force");
        var stored = new GatewayState.CloudSave { save = encoded, session_id = session };
        if (state.save_by_user.TryGetValue(user, out var old))
        {
            if (!is_forced && !Continues(save, session, old)) throw new GatewayException(GatewayException.Conflict, "another save is stored", old.save);
            stored.former = is_forced ? [old.save, .. old.former.Take(MostFormer - 1)] : old.former;
        }
        state.save_by_user[user] = stored;
        Keep();
        return [];
    }

    /// <summary>
    /// A save goes on from the stored one when it knows it; or when the same device sends again because
    /// the answer to its last backup was lost.
    /// </summary>
    private static bool Continues(JsonObject save, string session, GatewayState.CloudSave old)
    {
        var stored = GatewayParams.Save(old.save);
        string known = $"{save["last_cloud_revision"]}";
        return known == $"{stored["revision"]}" || session == old.session_id && known == $"{stored["last_cloud_revision"]}";
    }

    private JsonObject SaveExists(JsonObject @params)
    {
        bool exists = state.save_by_user.TryGetValue(User(@params), out var stored);
        return new() { ["exists"] = exists ? 1 : 0, ["existing_data"] = stored?.save ?? "" };
    }

    private JsonObject GetTransferCode(JsonObject @params)
    {
        string user = User(@params), encoded = GatewayParams.Text(@params, "save");
        GatewayParams.Save(encoded);
        foreach (var (old, transfer) in state.transfer_by_code)
            if (transfer.from_user == user) state.transfer_by_code.Remove(old);
        string code = RandomNumberGenerator.GetString(CodeLetters, 8);
        state.transfer_by_code[code] = new() { save = encoded, from_user = user };
        Keep();
        return new() { ["code"] = code };
    }

    /// <summary>The player who used a code may use it again, since the answer may have been lost; nobody else may.</summary>
    private JsonObject UseTransferCode(JsonObject @params)
    {
        string user = User(@params);
        if (!state.transfer_by_code.TryGetValue(GatewayParams.Text(@params, "code"), out var transfer) || transfer.to_user != "" && transfer.to_user != user)
            throw new GatewayException(GatewayException.NotFound, "no such code");
        transfer.to_user = user;
        Keep();
        return new() { ["save"] = transfer.save };
    }

    private string User(JsonObject @params)
    {
        string user = GatewayParams.Text(@params, "user_id");
        return state.user_by_session.GetValueOrDefault(GatewayParams.Text(@params, "session_id")) == user
            ? user : throw new GatewayException(GatewayException.SessionExpired, "the session has expired");
    }

    /// <summary>Writes the state into two files, since nothing else has a copy of it.</summary>
    private void Keep()
    {
        byte[] bytes = SaveSeal.Close(Encoding.UTF8.GetBytes(Json.Write(state)));
        files.Replace(FileName, bytes);
        files.Replace(Copy, bytes);
    }

    private static GatewayState Load(IFiles files)
    {
        string[] all = [.. new[] { FileName, Copy }.Where(files.Exists)];
        foreach (string name in all)
            if (Read(files, name) is { } state) return state;
        foreach (string name in all) files.Move(name, name + ".corrupt");
        return new();
    }

    /// <summary>None when it is damaged. In the files of older games, which have no seal, at least every save must be readable.</summary>
    private static GatewayState? Read(IFiles files, string name)
    {
        try
        {
            byte[] text = files.Read(name);
            bool is_sealed = SaveSeal.IsThere(text);
            if (is_sealed && SaveSeal.IsBroken(text)) throw new JsonException("something has changed it");
            var state = Json.Read<GatewayState>(Encoding.UTF8.GetString(text)) ?? throw new JsonException("it is empty");
            if (!is_sealed)
                foreach (var stored in state.save_by_user.Values) GatewayParams.Save(stored.save);
            return state;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            MainThread.Post(() => Log.Warning($"\"{name}\" can't be used: {e.Message}"));
            return null;
        }
    }
}
