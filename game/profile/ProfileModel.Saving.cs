using Engine;

namespace Vostle;

public abstract partial class ProfileModel<T>
{
    private int saves_until_next_backup = 1;
    private Task? write;

    /// <summary>The <see cref="CoreProfileData.save_time"/> of the state that is the save now. The next one names it, and is known by that.</summary>
    private double saved_time;

    /// <summary>Puts what must not be lost beside the save, before the next write replaces it.</summary>
    private readonly Queue<Action> to_keep = [];

    protected bool IsWriting => write is { IsCompleted: false };

    /// <summary>Whether somebody has deleted or replaced what this game has saved.</summary>
    protected bool IsSaveGone => is_inited && !has_failed_validation && !files.HoldsOwn();

    /// <summary>Writes the file now.</summary>
    public virtual void SaveLocal() => WriteNow();

    private void WriteNow()
    {
        FinishWrite();
        StartWrite();
        FinishWrite();
    }

    /// <summary>Comes before another game takes the place of this one: whatever the files hold is kept, and the next save may be written.</summary>
    public virtual void MakeRoom()
    {
        if (is_out_of_reach) is_young = true;
        else if (to_keep.Count == 0) to_keep.Enqueue(is_inited ? files.KeepCopy : files.PutAllAside);
        is_out_of_reach = false;
        is_inited = true;
    }

    /// <summary>Writes the record as it is now: on a slow disk beside the running game, else at once.</summary>
    protected void StartWrite()
    {
        if (!is_inited || has_failed_validation) return;
        data.last_save_time = saved_time;
        data.save_time = QVTime.instance.NowSecs;
        data.revision = $"{Guid.NewGuid()}";
        data.corned_beef = Hash();
        try
        {
            var record = RecordCopy.Of(data);
            bool keeps_backup = saves_until_next_backup < 1;
            write = new(() => Write(ProfileJson.WriteBytes(record), keeps_backup));
            if (files.IsSlow) write.Start(TaskScheduler.Default);
            else write.RunSynchronously();
        }
        catch (Exception e) { write = Task.FromException(e); }
    }

    private void Write(byte[] json, bool keeps_backup)
    {
        tidy?.Invoke();
        tidy = null;
        for (; to_keep.TryPeek(out var keep); to_keep.Dequeue()) keep();
        has_met_other = is_young && files.IsForeign();
        if (!has_met_other) files.Write(Scramble(SaveSeal.Close(json)), keeps_backup);
    }

    /// <summary>Waits for the last write, if need be, and hears how it went.</summary>
    protected void FinishWrite()
    {
        if (write is not { } last) return;
        write = null;
        try
        {
            last.GetAwaiter().GetResult();
            if (has_met_other)
            {
                ChooseSave();
                return;
            }
            saved_time = data.save_time;
            // Not one of the game's own sources: their draws must not depend on the disk.
            if (saves_until_next_backup < 1) saves_until_next_backup = Random.Shared.Next(5, 10);
            saves_until_next_backup--;
            TellOfIntrusion();
        }
        catch (Exception e)
        {
            Log.Warning($"The save can't be written: {e.Message}");
            on_save_error.Raise();
        }
    }
}
