namespace Engine;

/// <summary>Adds up what all sources play. Without a speaker the sources still run out in time.</summary>
public sealed class Mixer
{
    public const int Rate = 48000;

    /// <summary>Frames that are mixed at once: a hundredth of a second.</summary>
    internal const int Stretch = Rate / 100;
    /// <summary>Seconds in which equal effects sound as one, and over which a crowd of them is forgotten.</summary>
    private const double Crowd = 0.05, Memory = 1.2;

    private readonly MixerGroup[] groups;
    private readonly List<AudioSource> sources = [];
    private readonly Dictionary<AudioClip, (double LastStart, double Weariness)> recent = [];
    private readonly float[] sound = new float[Stretch * 2];
    private ISpeaker? speaker;
    private double now;
    private bool isAwakening;

    internal Random Random { get; } = new(1);

    /// <summary>The running game's. Whoever opens a window gives it a speaker.</summary>
    public static Mixer Main { get; set; } = new();

    static Mixer() => Host.OnReset(() => Main = new Mixer());

    internal ISpeaker Speaker { set => speaker = value; }

    public Mixer(ISpeaker? speaker = null)
    {
        this.speaker = speaker;
        groups = [new("sfx", this), new("bgm", this)];
    }

    public MixerGroup Group(string name)
    {
        foreach (var group in groups)
            if (group.Name == name) return group;
        throw new ArgumentException($"mixer group not found: {name}");
    }

    /// <summary>"sfx_volume" and "bgm_volume" in decibels; "frequency" and "resonance" of the music's low-pass.</summary>
    public float this[string parameter]
    {
        get => parameter switch
        {
            "sfx_volume" => groups[0].Volume,
            "bgm_volume" => groups[1].Volume,
            "frequency" => groups[1].Frequency,
            "resonance" => groups[1].Resonance,
            _ => throw new ArgumentException($"mixer parameter not found: {parameter}"),
        };
        set
        {
            switch (parameter)
            {
                case "sfx_volume": groups[0].Volume = value; break;
                case "bgm_volume": groups[1].Volume = value; break;
                case "frequency": groups[1].Frequency = value; break;
                case "resonance": groups[1].Resonance = value; break;
                default: throw new ArgumentException($"mixer parameter not found: {parameter}");
            }
        }
    }

    /// <summary>Once a frame: lets <paramref name="realSeconds"/> pass and keeps the speaker supplied.</summary>
    public void Advance(double realSeconds)
    {
        now += realSeconds;
        if (speaker == null)
            foreach (var source in sources) source.Skip(realSeconds);
        else
            for (int wanted = speaker.Wanted; wanted > 0 && speaker != null; wanted -= Stretch)
            {
                Mix(sound);
                if (isAwakening) Ramp(sound, 0, 1);
                isAwakening = false;
                if (!speaker.Take(sound)) speaker = null;
            }
        for (int i = sources.Count - 1; i >= 0; i--)
            if (sources[i].IsDone) sources.RemoveAt(i);
    }

    /// <summary>To be called before the game stands still: sound that just broke off would click, and again when it goes on.</summary>
    public void Rest()
    {
        if (speaker == null || isAwakening) return;
        Mix(sound);
        Ramp(sound, 1, 0);
        speaker.Take(sound);
        isAwakening = true;
    }

    private static void Ramp(float[] stereo, float from, float to)
    {
        for (int i = 0; i < stereo.Length; i++) stereo[i] *= from + (to - from) * i / (stereo.Length - 1);
    }

    private void Mix(float[] stereo)
    {
        foreach (var group in groups) Array.Clear(group.Sound);
        foreach (var source in sources) source.Mix(source.Group.Sound);
        Array.Clear(stereo);
        foreach (var group in groups) group.AddTo(stereo);
        for (int i = 0; i < stereo.Length; i++) stereo[i] = Limit(stereo[i]);
    }

    /// <summary>Bends what is too loud instead of cutting it off.</summary>
    private static float Limit(float value)
    {
        const float knee = 0.7f;
        float over = Math.Abs(value) - knee;
        return over <= 0 ? value : MathF.CopySign(knee + (1 - knee) * MathF.Tanh(over / (1 - knee)), value);
    }

    internal void Start(AudioSource source)
    {
        if (!sources.Contains(source)) sources.Add(source);
    }

    /// <summary>
    /// How loud an effect starts. Equal hits of one moment sound as one, and the more have been heard of late, the softer the next:
    /// a crowd is hardly louder than one. What is recorded in several takes is heard by the dozen, so some of a crowd's hits are
    /// left out by chance, or they would rattle as evenly as a machine.
    /// </summary>
    internal float Freshness(AudioClip clip)
    {
        var (lastStart, weariness) = recent.GetValueOrDefault(clip, (double.NegativeInfinity, 0));
        double elapsed = now - lastStart;
        weariness *= Math.Exp(-elapsed / Memory);
        double gap = clip.Takes.Count > 1 ? Crowd * (1 + Random.NextDouble() * Math.Min(weariness, 2)) : Crowd;
        if (elapsed < gap) return 0;
        recent[clip] = (now, weariness + 1);
        return (float)(1 / Math.Sqrt(1 + weariness));
    }
}
