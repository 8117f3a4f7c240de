using Engine;

namespace Vostle;

public abstract partial class ProfileModel<T>
{
    private Task? writing;
    private int saves_until_next_backup = 1;

    /// <summary>To be done before the first write, which would end what the old file still holds.</summary>
    private Action? keep_old_files;

    protected bool IsWriting => writing != null;

    /// <summary>For another game in place of this one: whatever its file holds is kept, and no longer keeps anything from being written.</summary>
    public virtual void MakeRoom()
    {
        keep_old_files = files.KeepCopy;
        is_inited = true;
    }

    /// <summary>Puts the record into its file. A slow disk works beside the game.</summary>
    public virtual void SaveLocal()
    {
        if (!is_inited || has_failed_validation) return;
        FinishWrite();
        try
        {
            data.last_save_time = data.save_time;
            data.save_time = QVTime.instance.NowSecs;
            data.revision = $"{Guid.NewGuid()}";
            data.corned_beef = Hash();
            byte[] bytes = Scramble(SaveSeal.Close(ProfileJson.WriteBytes(data)));
            var (keep, keeps_backup) = (keep_old_files, saves_until_next_backup < 1);
            writing = new(() =>
            {
                keep?.Invoke();
                files.Write(bytes, keeps_backup);
            });
            if (files.IsSlow) writing.Start(TaskScheduler.Default);
            else writing.RunSynchronously();
        }
        catch (Exception e)
        {
            writing = Task.FromException(e);
        }
        NoteWrite();
    }

    /// <summary>Nothing is half written afterwards.</summary>
    protected void FinishWrite()
    {
        if (writing == null) return;
        ((IAsyncResult)writing).AsyncWaitHandle.WaitOne();
        NoteWrite();
    }

    /// <summary>Looks how the last write has ended, if it has.</summary>
    protected void NoteWrite()
    {
        if (writing is not { IsCompleted: true } done) return;
        writing = null;
        if (done.Exception is { } error)
        {
            Log.Warning($"The save can't be written: {error.GetBaseException().Message}");
            OnWriteFailed();
            on_save_error.Raise();
            return;
        }
        keep_old_files = null;
        // Not one of the game's own sources: their draws must not depend on the disk.
        if (saves_until_next_backup < 1) saves_until_next_backup = Random.Shared.Next(5, 10);
        saves_until_next_backup--;
    }

    protected virtual void OnWriteFailed() { }
}
