using Engine;

namespace Vostle;

/// <summary>Two looping sources that fade into each other, by the real clock.</summary>
public sealed class BGMusic : Component
{
    /// <summary>All pieces share one pulse: a new one that starts on a beat keeps in step.</summary>
    private const double beat = 60 / 104.35;

    private readonly AudioSource[] sources = new AudioSource[2];
    private readonly Tween[] fades = new Tween[2];
    private int active = -1;

    public bool is_mute;

    protected override void Created()
    {
        for (int i = 0; i < sources.Length; i++) sources[i] = new(Mixer.Main.Group(ChannelNames.bgm)) { Loop = true };
        Mute(is_mute);
    }

    protected override void Destroyed()
    {
        for (int i = 0; i < sources.Length; i++)
        {
            fades[i].Kill();
            sources[i].Stop();
        }
    }

    public void FadeIn(AudioClip clip, float fade_time, string channel, float volume)
    {
        if (GetNowPlaying() == clip)
        {
            FadeTo(volume, fade_time);
            return;
        }
        int old = active;
        active = old == 0 ? 1 : 0;
        var source = sources[active];
        fades[active].Kill();
        (source.Group, source.Clip, source.Volume) = (Mixer.Main.Group(channel), clip, 0);
        source.Play();
        if (old >= 0 && sources[old].IsPlaying) source.Time = sources[old].Time % beat;
        FadeTo(volume, fade_time);
        if (old >= 0) Fade(old, 0, fade_time).OnComplete(sources[old].Stop);
    }

    public void FadeTo(float gain, float time)
    {
        if (active >= 0) Fade(active, gain, time);
    }

    private Tween Fade(int i, float gain, float time)
    {
        fades[i].Kill();
        var source = sources[i];
        return fades[i] = Tweens.Value(source.Volume, gain, time, volume => source.Volume = volume).Real();
    }

    public void Mute(bool mute)
    {
        is_mute = mute;
        foreach (var source in sources) source.Mute = mute;
    }

    public AudioClip? GetNowPlaying() => active < 0 ? null : sources[active].Clip;
}
