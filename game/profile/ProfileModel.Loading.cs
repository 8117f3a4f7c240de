using System.Text;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

public abstract partial class ProfileModel<T>
{
    private const string restored_notice = "Your save file was damaged. The game went back to its last good copy and kept the damaged file.";
    private const string mended_notice = "Parts of your save file could not be read. Everything else is here, and the old file was kept.";
    private const string newer_notice =
        "Your save file comes from a newer version of the game. What this one doesn't know is missing here, and the old file was kept.";
    private const string changed_notice = "Your save file was changed outside the game. You can play, but nothing is saved from now on.";
    private const string unfinished_notice = "Your first save was cut short, so a new game has begun. The damaged file was kept.";

    /// <summary>Somebody has changed the file: the game plays, and the file stays as it is.</summary>
    private bool has_failed_validation;
    private bool is_inited;

    /// <summary>Puts aside what was found at the start. Kept only when that has failed, for another try before the next write.</summary>
    private Action? tidy;

    /// <summary>What happened to the save, for the player to read. "" when all is well.</summary>
    public string load_notice = "";

    public bool HasInited() => is_inited;

    public bool LocalSaveExists() => files.Exists(files.Main);

    public void DeleteLocal()
    {
        FinishWrite();
        files.Delete();
    }

    /// <summary>The load at the start. When it fails, all files stay as they are.</summary>
    public void Init()
    {
        try
        {
            LoadLocal();
            ActivateConfiguration();
            (is_inited, is_out_of_reach) = (true, false);
        }
        catch (Exception e)
        {
            Log.Warning($"The save can't be loaded: {e.Message}");
            is_out_of_reach = e is IOException or UnauthorizedAccessException;
            on_save_error.Raise();
        }
    }

    /// <summary>Takes the newest whole state, else the newest that can be read at all. A new game begins only where nothing is lost.</summary>
    public void LoadLocal()
    {
        var examined = new List<string>();
        if (Search(examined) is { } found) Take(found.file, found.save, examined);
        else if (examined.TrueForAll(file => file == files.Temporary)) Begin(examined);
        else throw new InvalidDataException($"none of {string.Join(", ", examined)} can be read");
    }

    private (string file, SavedRecord<T> save)? Search(List<string> examined)
    {
        (string file, SavedRecord<T> save)? best = null;
        foreach (string file in files.GetAll())
        {
            examined.Add(file);
            if (ReadFile(file) is not { } save) continue;
            if (best is null || save.is_whole) best = (file, save);
            if (save.is_whole) break;
        }
        return best;
    }

    private void Take(string file, SavedRecord<T> save, List<string> examined)
    {
        examined.Remove(file);
        saved_time = save.data.save_time;
        var unplaced = file == files.Main ? ReadUnplaced() : null;
        bool is_next = unplaced?.data.last_save_time == saved_time;
        Tidy(() =>
        {
            if (unplaced != null && !is_next) files.KeepUnplaced();
            files.Restore(file, examined);
        });
        if (is_next)
        {
            save = unplaced!;
            SaveLocal();
        }
        is_young = false;
        SetData(save.data);
        // Only now it is known whether the player has agreed to reports.
        if (file != files.Main) QVAnalytics.ErrorDialog(file == files.Temporary ? "load_tmp_save" : "load_bak_save");
        has_failed_validation = !Validate();
        if (has_failed_validation) load_notice = changed_notice;
        else if (save.IsPoorer) load_notice = save.is_newer ? newer_notice : mended_notice;
        else if (examined.Count > 0) load_notice = restored_notice;
        if (save.IsPoorer) to_keep.Enqueue(files.KeepCopy);
        if (load_notice != "") HoldBackup();
    }

    /// <summary>
    /// A save from elsewhere takes the place of this one. The old file is kept, and so is the received text when not all of it could be used.
    /// </summary>
    public virtual void GoOnWith(SavedRecord<T> save, string text)
    {
        MakeRoom();
        is_young = false;
        SetData(save.data);
        if (!save.IsPoorer) return;
        to_keep.Enqueue(() => files.Keep(Scramble(Encoding.UTF8.GetBytes(text))));
        load_notice = save.is_newer ? newer_notice : mended_notice;
        HoldBackup();
    }

    /// <summary>Keeps the next backup from taking the place of the one in the cloud, which may hold more than this record.</summary>
    protected virtual void HoldBackup() { }

    private void Begin(List<string> unfinished)
    {
        Tidy(() => files.Restore(files.Main, unfinished));
        if (unfinished.Count > 0) load_notice = unfinished_notice;
        is_young = true;
        Reset();
        SaveLocal();
    }

    /// <summary>A file that another program holds need not keep the game from starting.</summary>
    private void Tidy(Action put_aside)
    {
        tidy = put_aside;
        try
        {
            tidy();
            tidy = null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"A save can't be put aside yet: {e.Message}"); }
    }

    /// <summary>
    /// The last state of a game that could not put it in the place of the save: it was killed, or the disk refused. The game goes on from there.
    /// When another save has come meanwhile, that one is played, and the state is kept beside it.
    /// </summary>
    private SavedRecord<T>? ReadUnplaced() => files.Exists(files.Temporary) && ReadFile(files.Temporary) is { is_whole: true } last ? last : null;

    /// <summary>The record in a file; none when it is damaged, or the disk can't read it.</summary>
    private SavedRecord<T>? ReadFile(string file)
    {
        byte[] text;
        try { text = Scramble(files.Read(file)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A save can't be read: {e.Message}");
            return null;
        }
        if (Read(Encoding.UTF8.GetString(text)) is not { } save) return null;
        // Without a seal, only what is missing tells of damage.
        return save with { is_whole = SaveSeal.IsThere(text) ? !SaveSeal.IsBroken(text) : !save.is_mended || save.is_newer };
    }

    /// <summary>A record out of the JSON of any version, also from the cloud; none when it can't be used.</summary>
    public SavedRecord<T>? Read(string serialized_data)
    {
        try { return MakeRecord(Upgrade(serialized_data)); }
        catch (Exception e)
        {
            Log.Warning($"A save can't be read: {e.Message}");
            return null;
        }
    }

    protected virtual SavedRecord<T> MakeRecord(JsonObject tree) => new(ProfileJson.Read<T>(tree));

    /// <summary>Scrambles the bytes in place, or makes them readable again.</summary>
    private byte[] Scramble(byte[] bytes)
    {
        if (!is_encrypted_on_disk) return bytes;
        for (int i = 0; i < bytes.Length; i++) bytes[i] ^= encryption_key;
        return bytes;
    }
}
