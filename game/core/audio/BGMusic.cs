using Engine;

namespace Vostle;

/// <summary>Two looping sources that fade into each other, by the real clock.</summary>
public sealed class BGMusic : Component
{
    /// <summary>Seconds of a beat, the same in all pieces: a new one that starts on a beat keeps in step.</summary>
    private const double beat = 60 / 104.35;
    private const float hurried_fade_time = 0.3f;
    /// <summary>The share of its volume that the music keeps under a fanfare, and the seconds in which it steps back, waits and returns.</summary>
    private const float room_for_fanfare = 0.55f, step_back_time = 0.08f, fanfare_time = 0.7f, return_time = 1.5f;

    private readonly AudioSource[] sources = new AudioSource[2];
    private readonly Tween[] fades = new Tween[2];
    private readonly float[] gains = new float[2];
    private int active = -1;
    private float room = 1;
    private Tween making_room;

    public bool is_mute;

    protected override void Created()
    {
        for (int i = 0; i < sources.Length; i++) sources[i] = NewSource();
    }

    protected override void Destroyed()
    {
        making_room.Kill();
        for (int i = 0; i < sources.Length; i++)
        {
            fades[i].Kill();
            sources[i].Stop();
        }
    }

    private AudioSource NewSource() => new(Mixer.Main.Group(ChannelNames.bgm)) { Loop = true, Mute = is_mute };

    public void FadeIn(AudioClip clip, float fade_time, string channel, float volume)
    {
        if (GetNowPlaying() != clip)
        {
            int old = active;
            active = old == 0 ? 1 : 0;
            // A piece that is called back while it still fades out just goes on.
            if (!sources[active].IsPlaying || sources[active].Clip != clip) Begin(clip, channel, old);
            if (old >= 0) Fade(old, 0, fade_time).OnComplete(sources[old].Stop);
        }
        FadeTo(volume, fade_time);
    }

    private void Begin(AudioClip clip, string channel, int old)
    {
        fades[active].Kill();
        if (sources[active].IsPlaying) HurryOut(sources[active]);
        var source = sources[active] = NewSource();
        (source.Group, source.Clip, source.Volume) = (Mixer.Main.Group(channel), clip, 0);
        gains[active] = 0;
        source.Play();
        if (old >= 0 && sources[old].IsPlaying) source.Time = sources[old].Time % beat;
    }

    /// <summary>Quickly fades a piece out whose source is needed for the next one: cut off, it would click.</summary>
    private static void HurryOut(AudioSource source) =>
        Tweens.Value(source.Volume, 0, hurried_fade_time, volume => source.Volume = volume).Real().OnComplete(source.Stop);

    public void FadeTo(float gain, float time)
    {
        if (active >= 0) Fade(active, gain, time);
    }

    private Tween Fade(int i, float gain, float time)
    {
        fades[i].Kill();
        return fades[i] = Tweens.Value(gains[i], gain, time, value =>
        {
            gains[i] = value;
            SetVolumes();
        }).Real();
    }

    /// <summary>The music steps back for a moment, so that a fanfare is heard.</summary>
    public void MakeRoom()
    {
        making_room.Kill();
        making_room = Tweens.Value(room, room_for_fanfare, step_back_time, SetRoom).Real()
            .OnComplete(() => making_room = Tweens.Value(room_for_fanfare, 1, return_time, SetRoom).Delay(fanfare_time).Real());
    }

    private void SetRoom(float value)
    {
        room = value;
        SetVolumes();
    }

    private void SetVolumes()
    {
        for (int i = 0; i < sources.Length; i++) sources[i].Volume = gains[i] * room;
    }

    public void Mute(bool mute)
    {
        is_mute = mute;
        foreach (var source in sources) source.Mute = mute;
    }

    public AudioClip? GetNowPlaying() => active < 0 ? null : sources[active].Clip;
}
