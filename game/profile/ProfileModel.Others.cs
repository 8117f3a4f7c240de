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
            files.KeepOwn(Scramble(SaveSeal.Close(ProfileJson.WriteBytes(data))));
            is_inited = false;
            on_find_save.Raise();
            return;
        }
        is_young = false;
        WriteNow();
    }

    /// <summary>Whether the save that has turned up goes on in place of the new game. An older state of the same game doesn't.</summary>
    protected virtual bool GivesWayTo(T other) => other.guid != data.guid;

    private void TellOfIntrusion()
    {
        if (files.num_intrusions == num_intrusions_told) return;
        num_intrusions_told = files.num_intrusions;
        on_intrusion.Raise(num_intrusions_told);
    }
}
