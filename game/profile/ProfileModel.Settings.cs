/*
 * Reads and changes the player's options straight in the live record. With do_persist false a
 * change stays in memory and reaches the disk with whichever save comes next, since a save writes
 * the whole record.
 */
namespace Vostle;

public abstract partial class ProfileModel<T>
{
    public bool IsBGMusicEnabled() => data.is_bg_music_enabled;
    public bool IsSFXEnabled() => data.is_sfx_enabled;
    public float GetMasterVolume() => data.master_volume;
    public bool IsSocialEnabled() => data.is_social_enabled;

    public void SetBGMusicEnabled(bool is_enabled, bool do_persist)
    {
        data.is_bg_music_enabled = is_enabled;
        if (do_persist) SaveLocal();
    }

    public void SetSFXEnabled(bool is_enabled, bool do_persist)
    {
        data.is_sfx_enabled = is_enabled;
        if (do_persist) SaveLocal();
    }

    public void SetMasterVolume(float volume, bool do_persist)
    {
        data.master_volume = volume;
        if (do_persist) SaveLocal();
    }

    /// <summary>Can only switch off: there is no network of friends.</summary>
    public void EnableSocial(bool do_enable, bool do_persist, Action<bool>? on_complete)
    {
        // Switching on from off ends here: nothing changes, on_complete isn't called and nothing
        // is saved. Switching on what is already on goes through and reports true.
        if (do_enable && !data.is_social_enabled) return;
        data.is_social_enabled = do_enable;
        on_complete?.Invoke(true);
        if (do_persist) SaveLocal();
    }
}
