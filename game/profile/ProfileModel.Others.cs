using System.Text;
using Engine;

namespace Vostle;

/// <summary>Foreign saves: another program has put one where this game writes, or a drive shows it only now. They are never written over.</summary>
public abstract partial class ProfileModel<T>
{
    private const string found_notice = "Your save file has turned up and was loaded. The game that you had begun meanwhile was kept beside it.";

    /// <summary>The load at the start has failed since the files can't be looked at. They may be whole.</summary>
    private bool is_out_of_reach;

    /// <summary>This game has begun where no save was to be seen.</summary>
    private bool is_young;
    private bool has_met_other;
    private int num_intrusions_told;

    /// <summary>This game's revision that was kept when its save was left to the same game elsewhere.</summary>
    private string? kept_revision;

    /// <summary>The player's save has turned up beside a new game. The scene ends, then <see cref="LoadFound"/> loads it.</summary>
    public Action? on_find_save;

    /// <summary>How often another save had taken the place of this game's. Both are kept.</summary>
    public Action<int>? on_intrusion;

    public void LoadFound()
    {
        Prefs.Refresh();
        Init();
        if (is_inited && load_notice == "") load_notice = found_notice;
    }

    /// <summary>Of a new game and the save that has turned up, the longer game goes on.</summary>
    private void ChooseSave()
    {
        has_met_other = false;
        if (Search([]) is { } found && GivesWayTo(found.save.data))
        {
            KeepOwn();
            is_inited = false;
            on_find_save.Raise();
            return;
        }
        is_young = false;
        WriteNow();
    }

    /// <summary>Whether the save that has turned up goes on in place of the new game. An older state of the same game doesn't.</summary>
    protected virtual bool GivesWayTo(T other) => other.guid != data.guid;

    /// <summary>
    /// A game that has nothing new to save leaves alone what is a later state of the same game, played on another computer, say.
    /// Its own state is kept beside it: both may have gone on from an older one.
    /// </summary>
    protected bool LeavesSaveAlone()
    {
        if (ReadFile(files.Main) is not { is_whole: true } other || !IsLater(other.data, data)) return false;
        if (kept_revision == data.revision) return true;
        try { KeepOwn(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"This game's state can't be kept beside a later one: {e.Message}");
            return false;
        }
        kept_revision = data.revision;
        return true;
    }

    /// <summary>Whether a save is a later state of the same game as another.</summary>
    protected abstract bool IsLater(T save, T than);

    /// <summary>The same of two files. Asked beside the running game, which an upgrade or a repair could disturb.</summary>
    private bool GoesOn(byte[] from, byte[] to)
    {
        try { return IsLater(Parse(to), Parse(from)); }
        // Whatever is wrong with them, the game must be saved.
        catch (Exception) { return false; }

        T Parse(byte[] save) => ProfileJson.Read<T>(Encoding.UTF8.GetString(Scramble([.. save])));
    }

    private void KeepOwn() => files.KeepOwn(Scramble(SaveSeal.Close(ProfileJson.WriteBytes(data))));

    private void TellOfIntrusion()
    {
        if (files.num_intrusions == num_intrusions_told) return;
        num_intrusions_told = files.num_intrusions;
        on_intrusion.Raise(num_intrusions_told);
    }
}
