using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Keeps the one live record of the player, in memory and in its file.</summary>
public abstract partial class ProfileModel<T> where T : CoreProfileData, new()
{
    // Files written with one value can only be read with the same.
    private static readonly byte[] salt = Encoding.ASCII.GetBytes("mossy-kettle");
    private const byte encryption_key = 0x6B;

    private readonly SaveFiles files;
    private readonly bool is_encrypted_on_disk;

    public T data = new();

    /// <summary>A write has failed, or the load at the start.</summary>
    public Action? on_save_error;

    private bool is_debug_mode;

    protected ProfileModel(string filename, bool is_encrypted_on_disk)
    {
        files = new(Storage.Files, filename, GoesOn);
        this.is_encrypted_on_disk = is_encrypted_on_disk;
    }

    /// <summary>A fresh record.</summary>
    public virtual void Reset() => SetData(new()
    {
        guid = $"{Guid.NewGuid()}",
        master_volume = 1,
        is_bg_music_enabled = true,
        is_sfx_enabled = true,
        join_date = QVTime.instance.NowSecs,
    });

    public virtual void SetData(T data)
    {
        this.data = data;
        has_failed_validation = false;
    }

    /// <summary>The JSON of any version as a tree of the current one.</summary>
    public virtual JsonObject Upgrade(string serialized_data) => SaveText.Parse(serialized_data);

    public virtual void Step(float dt) { }

    public virtual void ActivateConfiguration() { }

    /// <summary>What the validation covers.</summary>
    protected virtual List<string> GetValidatableFieldValues() => [];

    public string Hash()
    {
        var values = GetValidatableFieldValues();
        if (values.Count > 0) values.Insert(values.Count / 2, Encoding.UTF8.GetString(salt));
        return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(string.Concat(values))));
    }

    public bool Validate() => Hash() == data.corned_beef;

    public void SetDebug(bool do_debug) => is_debug_mode = do_debug;

    public bool GetIsDebugMode() => is_debug_mode;
}
