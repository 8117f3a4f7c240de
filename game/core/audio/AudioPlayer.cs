using Engine;

namespace Vostle;

/// <summary>Plays sounds on a few sources; a new one is dropped when all are busy.</summary>
public sealed class AudioPlayer : Component, IFrame
{
    private const int num_sources = 15;
    /// <summary>Volumes of a channel in dB: what muting sets, and from where down it counts as muted.</summary>
    private const float muted = -81, counts_as_muted = -80;
    /// <summary>Seconds in which the same sound never starts twice: many monsters hit in one frame would be one loud sound.</summary>
    private const double same_clip_interval = 0.0625;

    private readonly List<AudioSource> available_sources = [], unavailable_sources = [];
    private readonly Dictionary<AudioSource, double> clip_playback_start_times = [];
    private readonly Dictionary<string, float> throttled_channels = [];
    private readonly Dictionary<string, double> channel_playback_start_times = [];

    protected override void Created()
    {
        for (int i = 0; i < num_sources; i++) available_sources.Add(new(Mixer.Main.Group(ChannelNames.sfx)));
    }

    public void Frame(float dt)
    {
        for (int i = unavailable_sources.Count - 1; i >= 0; i--)
        {
            var source = unavailable_sources[i];
            if (source.IsPlaying) continue;
            unavailable_sources.RemoveAt(i);
            available_sources.Add(source);
        }
    }

    /// <summary>Starts a sound. None when it was dropped.</summary>
    public AudioSource? Play(AudioClip? clip, float volume = 1, string channel = ChannelNames.sfx, bool loop = false, bool ignore_pause = false)
    {
        if (clip == null) return null;
        var group = Mixer.Main.Group(channel);
        double now = Clock.RealNow;
        bool is_throttled = throttled_channels.TryGetValue(channel, out float least)
            && channel_playback_start_times.TryGetValue(channel, out double last) && now - last < least;
        double same = GetClipsLastPlaybackStartTime(clip);
        if (is_throttled || same >= 0 && now - same < same_clip_interval || available_sources.Count == 0 || IsChannelMute(channel)) return null;

        var source = available_sources[^1];
        available_sources.RemoveAt(available_sources.Count - 1);
        (source.Group, source.Clip, source.Volume, source.Loop) = (group, clip, volume, loop);
        source.Play();
        clip_playback_start_times[source] = channel_playback_start_times[channel] = now;
        unavailable_sources.Add(source);
        return source;
    }

    /// <summary>Plays the sound of a button, also while the game is paused.</summary>
    public AudioSource? PlayRaw(AudioClip? clip, float volume) => Play(clip, volume, ChannelNames.sfx, false, true);

    /// <summary>Plays the sound of a rare and happy moment: the music steps back for it.</summary>
    public void PlayFanfare(AudioClip? clip, float volume)
    {
        if (Play(clip, volume, ignore_pause: true) != null) Objects.Find<BGMusic>()?.MakeRoom();
    }

    public void MuteChannel(string channel, bool do_mute) => Mixer.Main[channel + "_volume"] = do_mute ? muted : 0;

    public bool IsChannelMute(string channel) => Mixer.Main.Group(channel).Volume <= counts_as_muted;

    /// <summary>Sets the least seconds between two sounds of a channel.</summary>
    public void SetChannelThrottleTime(string channel_name, float time) => throttled_channels[channel_name] = time;

    public List<AudioSource> GetSourcesPlayingClip(AudioClip clip)
    {
        var found = new List<AudioSource>();
        for (int i = unavailable_sources.Count - 1; i >= 0; i--)
            if (unavailable_sources[i].Clip == clip) found.Add(unavailable_sources[i]);
        return found;
    }

    public bool IsPlayingClip(AudioClip clip) => GetClipsLastPlaybackStartTime(clip) >= 0;

    /// <summary>The latest start of a clip on the real clock; -1 when it isn't playing.</summary>
    public double GetClipsLastPlaybackStartTime(AudioClip clip)
    {
        double latest = -1;
        foreach (var source in unavailable_sources)
            if (source.Clip == clip) latest = Math.Max(latest, clip_playback_start_times[source]);
        return latest;
    }
}
