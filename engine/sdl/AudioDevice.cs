using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The computer's loudspeaker. It keeps a little sound ahead, and more once that has run out.</summary>
public sealed unsafe class AudioDevice : ISpeaker, IDisposable
{
    private const int FrameBytes = 2 * sizeof(float);
    /// <summary>Frames of sound that are kept ahead: at least, how many more after they have run out, and at most.</summary>
    private const int Least = Mixer.Rate * 6 / 100, More = Mixer.Rate / 50, Most = Mixer.Rate / 5;

    private SDL_AudioStream* stream;
    private int ahead = Least;
    private bool hasBegun;

    private AudioDevice(SDL_AudioStream* stream) => this.stream = stream;

    /// <returns>None when the computer has no sound; then <paramref name="problem"/> says why in a few words.</returns>
    public static AudioDevice? Open(out string problem)
    {
        problem = "";
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && !LacksCard)
        {
            var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
            if (stream != null && SDL_ResumeAudioStreamDevice(stream)) return new AudioDevice(stream);
            if (stream != null) SDL_DestroyAudioStream(stream);
        }
        problem = SDL_GetError() is { Length: > 0 } reason ? reason : "no sound card";
        return null;
    }

    /// <summary>Asked beforehand, since this system's sound library fills the terminal with complaints when there is none.</summary>
    private static bool LacksCard => SDL_GetCurrentAudioDriver() == "alsa" && !Directory.Exists("/dev/snd");

    public int Wanted
    {
        get
        {
            if (stream == null) return 0;
            int queued = SDL_GetAudioStreamQueued(stream) / FrameBytes;
            ahead = queued == 0 && hasBegun ? Math.Min(ahead + More, Most) : Math.Max(ahead - 1, Least);
            return ahead - queued;
        }
    }

    public bool Take(ReadOnlySpan<float> stereo)
    {
        hasBegun = true;
        fixed (float* first = stereo)
            return stream != null && SDL_PutAudioStreamData(stream, (nint)first, stereo.Length * sizeof(float));
    }

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
    }
}
