using Engine;

namespace Vostle;

/// <summary>Two looping sources that fade into each other.</summary>
public sealed class BGMusic : Component
{
    public void FadeIn(AudioClip clip, float fade_time, string channel, float volume) { }

    public void FadeTo(float gain, float time) { }

    public void Mute(bool mute) { }

    public AudioClip? GetNowPlaying() => null;
}
