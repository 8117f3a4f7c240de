namespace Vostle;

/// <summary>What the local gateway remembers.</summary>
internal sealed class GatewayState
{
    public Dictionary<string, string> user_by_session = [];
    public HashSet<string> used_auth_codes = [];
    public Dictionary<string, CloudSave> save_by_user = [];
    public Dictionary<string, SaveTransfer> transfer_by_code = [];

    internal sealed class CloudSave
    {
        public string save = "";
        public string session_id = "";

        /// <summary>The player's earlier saves, the newest first: somebody may have chosen in haste which one to keep.</summary>
        public List<string> former = [];
    }

    internal sealed class SaveTransfer
    {
        public string save = "";
        public string from_user = "";
        public string to_user = "";
    }
}
