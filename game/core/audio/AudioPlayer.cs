using Engine;

namespace Vostle;

/// <summary>Plays sounds on a few sources; a new one is dropped when all are busy.</summary>
public sealed class AudioPlayer : Component
{
    /// <summary>None when the sound was dropped.</summary>
    public AudioSource? Play(AudioClip? clip, float volume = 1, string channel = ChannelNames.sfx, bool loop = false, bool ignore_pause = false) => null;

    /// <summary>For buttons, also while the game is paused.</summary>
    public AudioSource? PlayRaw(AudioClip? clip, float volume) => Play(clip, volume, ChannelNames.sfx, false, true);

    public void MuteChannel(string channel, bool do_mute) { }

    public bool IsChannelMute(string channel) => false;

    /// <summary>The least time between two starts.</summary>
    public void SetChannelThrottleTime(string channel_name, float time) { }

    public List<AudioSource> GetSourcesPlayingClip(AudioClip clip) => [];

    public bool IsPlayingClip(AudioClip clip) => GetSourcesPlayingClip(clip).Count > 0;

    public double GetClipsLastPlaybackStartTime(AudioClip clip) => -1;
}
