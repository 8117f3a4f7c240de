using Engine;

namespace Assets;

/// <summary>A short sound: a few tones, the loudness its group is heard at, and the volume the game plays it with.</summary>
public sealed class SoundEffect
{
    public string Name { get; private init; } = "";
    public double Heard { get; private init; }
    public double Played { get; private set; } = 1;
    public int TakeCount { get; private set; } = 1;
    public List<Tone> Tones { get; } = [];

    /// <summary>Every effect of the game, from effects.txt.</summary>
    public static List<SoundEffect> All() => Read(SoundFiles.Text("effects.txt"));

    public static List<SoundEffect> Read(string text)
    {
        var effects = new List<SoundEffect>();
        double heard = 0;
        foreach (string line in text.Split('\n'))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            switch (words)
            {
                case [] or ["#", ..]: break;
                case ["group", _, var loudness]: heard = double.Parse(loudness); break;
                case ["sound", var name, .. var rest]:
                    var effect = new SoundEffect { Name = name, Heard = heard };
                    for (int i = 0; i + 1 < rest.Length; i += 2) effect.Set(rest[i], double.Parse(rest[i + 1]));
                    effects.Add(effect);
                    break;
                default: effects[^1].Tones.Add(Tone.Parse(string.Join(' ', words))); break;
            }
        }
        return effects;
    }

    private void Set(string word, double number)
    {
        if (word == "played") Played = number;
        else if (word == "takes") TakeCount = (int)number;
        else throw new FormatException($"{Name}: unknown word '{word}'");
    }

    public Recording[] Record() => [.. Enumerable.Range(0, TakeCount).Select(take => Recording.Pack(Synthesiser.Rate, Render(take)))];

    /// <summary>Other takes play other notes where the recipe has them; else the pitch moves within 5 %.</summary>
    public float[] Render(int take)
    {
        bool hasNotes = Tones.Any(tone => tone.Takes.Count > 1);
        double share = take == 0 || hasNotes ? 0 : 0.05 * (take % 2 == 0 ? 1 : -1) * (take + 1) / (TakeCount + 1);
        var mix = new StereoMix(Synthesiser.Rate * 3, isLoop: false);
        int seed = Name.Sum(letter => letter) + 31 * take;
        foreach (var tone in Tones)
        {
            int[] notes = tone.Takes[take % tone.Takes.Count] is { Length: > 0 } given ? given : [60];
            for (int i = 0; i < (tone.Step > 0 ? 1 : notes.Length); i++)
            {
                var sound = Synthesiser.Play(tone, tone.Step > 0 ? notes : notes.AsSpan(i, 1), tone.Hold, 12 * Math.Log2(1 + share), seed++);
                mix.Add(sound, (int)((tone.At + i * tone.Every) * Synthesiser.Rate), tone, tone.Volume);
            }
        }
        mix.Finish(0.14, 0.2);
        return Trim([.. mix.Left.Zip(mix.Right, (left, right) => (left + right) / 2)]);
    }

    /// <summary>Ends the sound where it is 50 dB down, with a short fade, and sets its loudness.</summary>
    private float[] Trim(float[] sound)
    {
        const int fade = Synthesiser.Rate / 100;
        double floor = sound.Max(Math.Abs) * 0.003;
        int end = Math.Min(sound.Length, Array.FindLastIndex(sound, value => Math.Abs(value) > floor) + fade);
        sound = sound[..end];
        double gain = Math.Pow(10, (Heard - Loudness.Peak(0.2, sound)) / 20) / Played;
        for (int i = 0; i < end; i++) sound[i] *= (float)(gain * Math.Min(1, (double)(end - 1 - i) / fade));
        return sound;
    }
}
