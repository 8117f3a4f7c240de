using Engine;

namespace Vostle;

public abstract partial class ProfileModel<T>
{
    private int saves_until_next_backup = 1;
    private Task? write;

    /// <summary>Must be done before the next write replaces them.</summary>
    private Action? keep_old_files;

    protected bool IsWriting => write is { IsCompleted: false };

    public virtual void SaveLocal() => WriteNow();

    protected void WriteNow()
    {
        FinishWrite();
        StartWrite();
        FinishWrite();
    }

    protected void StartWrite()
    {
        if (!is_inited) return;
        data.last_save_time = data.save_time;
        data.save_time = QVTime.instance.NowSecs;
        if (has_failed_validation)
        {
            on_save_error.Raise();
            return;
        }
        data.revision = $"{Guid.NewGuid()}";
        data.corned_beef = Hash();
        byte[] json;
        try { json = ProfileJson.WriteBytes(data); }
        catch (Exception e)
        {
            Fail(e);
            return;
        }
        write = new(() => Write(json, keeps_backup: saves_until_next_backup < 1));
        if (files.IsSlow) write.Start(TaskScheduler.Default);
        else write.RunSynchronously();
    }

    /// <summary>Waits for the last write, if need be, and hears how it went.</summary>
    protected void FinishWrite()
    {
        if (write is not { } last) return;
        write = null;
        try
        {
            last.GetAwaiter().GetResult();
            if (saves_until_next_backup < 1) saves_until_next_backup = EngineRandom.Range(5, 10);
            saves_until_next_backup--;
        }
        catch (Exception e) { Fail(e); }
    }

    private void Fail(Exception e)
    {
        Log.Warning($"The save can't be written: {e.Message}");
        on_save_error.Raise();
    }

    private void Write(byte[] json, bool keeps_backup)
    {
        keep_old_files?.Invoke();
        keep_old_files = null;
        byte[] text = SaveSeal.Close(json);
        files.Write(is_encrypted_on_disk ? Util.XOREncrypt(text, encryption_key) : text, keeps_backup);
    }

    /// <summary>A fresh record in place of this one, whose files are kept. Also where no save could be loaded.</summary>
    public void StartOver()
    {
        LetGoOfFiles();
        Reset();
        SaveLocal();
    }

    /// <summary>Another save in place of this one, whose files are kept.</summary>
    public void Replace(T record)
    {
        LetGoOfFiles();
        SetData(record);
        SaveLocal();
    }

    private void LetGoOfFiles()
    {
        if (!has_failed_validation) WriteNow();
        keep_old_files ??= is_inited ? files.KeepCopy : files.PutAllAside;
        is_inited = true;
    }
}
