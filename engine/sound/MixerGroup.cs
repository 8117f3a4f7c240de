namespace Engine;

/// <summary>Sources that are turned down, muffled and muted together.</summary>
public sealed class MixerGroup
{
    /// <summary>The volume in decibels at which nothing is heard, and the low-pass in hertz that changes nothing.</summary>
    public const float Silent = -80, Open = 22000;

    private LowPass left, right;
    private float gain = 1;

    public string Name { get; }
    public Mixer Mixer { get; }

    /// <summary>In decibels: 0 is full. At -80 and below nothing is heard.</summary>
    public float Volume { get; set; }
    public bool IsMuted => Volume <= Silent;

    /// <summary>Where the low-pass cuts, in hertz. At 22000 it is out of the way.</summary>
    public float Frequency { get; set; } = Open;
    public float Resonance { get; set; }

    internal float[] Sound { get; } = new float[Mixer.Stretch * 2];

    internal MixerGroup(string name, Mixer mixer) => (Name, Mixer) = (name, mixer);

    internal void AddTo(Span<float> stereo)
    {
        if (Frequency < Open) Muffle(stereo.Length);
        float target = IsMuted ? 0 : MathF.Pow(10, Volume / 20), step = (target - gain) / stereo.Length;
        for (int i = 0; i < stereo.Length; i++) stereo[i] += Sound[i] * (gain += step);
        gain = target;
    }

    private void Muffle(int length)
    {
        left.Tune(Frequency, Mixer.Rate, Resonance);
        right.Tune(Frequency, Mixer.Rate, Resonance);
        for (int i = 0; i < length; i += 2)
        {
            Sound[i] = left.Next(Sound[i]);
            Sound[i + 1] = right.Next(Sound[i + 1]);
        }
    }
}
