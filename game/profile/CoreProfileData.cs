namespace Vostle;

/// <summary>What every profile has, whatever the game. The order of the fields is the order in the save file.</summary>
public class CoreProfileData
{
    public string? guid;
    public string? revision;
    public bool is_social_enabled;
    public bool is_bg_music_enabled;
    public bool is_sfx_enabled;
    public float master_volume;
    public double last_save_time;
    public double save_time;
    public double last_ad_time;
    public double join_date;
    /// <summary>The hash of all the rest, under a name that tells a curious player nothing.</summary>
    public string? corned_beef;
    public int save_version;
}
