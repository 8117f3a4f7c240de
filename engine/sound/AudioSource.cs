namespace Engine;

/// <summary>Plays one clip at a time into a group. It can be used again and again.</summary>
public sealed class AudioSource(MixerGroup group)
{
    private readonly Unpacker sound = new();
    private Recording? recording;
    private float speed, freshness, gain;
    private float left, right, nextLeft, nextRight;
    private double place;

    public MixerGroup Group { get; set; } = group;
    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }

    /// <summary>Also true while a loop waits for music that is still in the making.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds into the clip.</summary>
    public double Time
    {
        get => recording == null ? 0 : (double)sound.Frame / recording.Rate;
        set { if (recording != null) sound.Frame = (int)(Math.Max(0, value) * recording.Rate) % recording.Frames; }
    }

    internal bool IsDone => !IsPlaying && gain == 0;

    private float Target => IsPlaying && !Mute ? Volume * freshness : 0;

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        recording = null;
        IsPlaying = Clip != null;
        if (!IsPlaying) return;
        freshness = Loop ? 1 : Group.Mixer.Freshness(Clip!);
        Group.Mixer.Start(this);
        Open();
    }

    public void Stop() => IsPlaying = false;

    private bool Open()
    {
        if (recording != null) return true;
        var random = Group.Mixer.Random;
        recording = Clip?.Pick(random);
        if (recording == null) { IsPlaying &= Loop; gain = 0; return false; }
        speed = Loop ? 1 : 1 + 0.01f * (random.NextSingle() - 0.5f);         // no two coins quite alike, yet none out of tune
        sound.Open(recording);
        sound.Next(out nextLeft, out nextRight);
        (left, right, place, gain) = (0, 0, 1, Target);
        return true;
    }

    /// <summary>Adds its sound to the group's. A change of volume is spread over the stretch, also the one to silence after a stop.</summary>
    internal void Mix(Span<float> stereo)
    {
        if (!Open()) return;
        float step = (Target - gain) / (stereo.Length / 2);
        double pace = (double)speed * recording!.Rate / Mixer.Rate;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            for (; place >= 1; place--)
                if (!Move()) { IsPlaying = false; gain = 0; return; }
            gain += step;
            stereo[i] += (left + (float)place * (nextLeft - left)) * gain;
            stereo[i + 1] += (right + (float)place * (nextRight - right)) * gain;
            place += pace;
        }
        gain = Target;
    }

    private bool Move()
    {
        (left, right) = (nextLeft, nextRight);
        if (sound.Next(out nextLeft, out nextRight)) return true;
        if (!Loop) return false;
        sound.Frame = 0;
        return sound.Next(out nextLeft, out nextRight);
    }

    /// <summary>Lets time pass without making a sound.</summary>
    internal void Skip(double seconds)
    {
        if (!IsPlaying) gain = 0;
        if (!IsPlaying || !Open()) return;
        place += seconds * speed * recording!.Rate;
        double frame = sound.Frame + Math.Floor(place);
        place -= Math.Floor(place);
        if (frame >= recording.Frames && !Loop) IsPlaying = false;
        else sound.Frame = (int)(frame % recording.Frames);
    }
}
