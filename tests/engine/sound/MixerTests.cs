using Engine;

namespace Tests;

public class MixerTests
{
    private readonly TestSpeaker speaker = new();
    private readonly Mixer mixer;

    public MixerTests() => mixer = new Mixer(speaker);

    private static AudioClip Tone(double hertz = 440, double seconds = 1, float volume = 0.4f, string name = "tone") =>
        new(name, Recording.Pack(Mixer.Rate, [.. Enumerable.Range(0, (int)(seconds * Mixer.Rate)).Select(i => volume * (float)Math.Sin(Math.Tau * hertz * i / Mixer.Rate))]));

    private AudioSource Play(AudioClip clip, string group = "sfx", bool loop = false, Mixer? on = null)
    {
        var source = new AudioSource((on ?? mixer).Group(group)) { Clip = clip, Loop = loop };
        source.Play();
        return source;
    }

    private void Run(double seconds)
    {
        speaker.Heard.Clear();
        for (double time = 0; time < seconds - 0.001; time += 0.02) mixer.Advance(0.02);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_clip_runs_out_in_time_and_a_loop_goes_on(bool hasSpeaker)
    {
        var mixer = new Mixer(hasSpeaker ? speaker : null);
        var once = Play(Tone(seconds: 0.5), on: mixer);
        var loop = Play(Tone(seconds: 0.3), "bgm", loop: true, mixer);
        for (int i = 0; i < 23; i++) mixer.Advance(0.02);
        Assert.True(once.IsPlaying);
        for (int i = 0; i < 4; i++) mixer.Advance(0.02);
        Assert.False(once.IsPlaying);
        Assert.True(loop.IsPlaying);
        Assert.Equal(0.54 % 0.3, loop.Time, 0.002);
    }

    [Fact]
    public void A_loop_waits_for_music_in_the_making()
    {
        var clip = new AudioClip("music");
        var source = Play(clip, "bgm", loop: true);
        Run(0.1);
        Assert.True(source.IsPlaying);
        Assert.Equal(0, speaker.Peak);
        clip.Load([.. Tone().Takes]);
        Run(0.1);
        Assert.Equal(0.4, speaker.Peak, 0.01);
    }

    [Theory]
    [InlineData(0, 0.4)]
    [InlineData(-6, 0.2)]
    [InlineData(-80, 0)]
    [InlineData(-81, 0)]
    public void A_group_has_a_volume_of_its_own(float decibels, double peak)
    {
        mixer["sfx_volume"] = decibels;
        Run(0.02);
        Play(Tone());
        Run(0.2);
        Assert.Equal(peak, speaker.Peak, 0.01);
        Assert.Equal(decibels <= -80, mixer.Group("sfx").IsMuted);
        Assert.False(mixer.Group("bgm").IsMuted);
    }

    [Fact]
    public void Unknown_groups_and_parameters_are_errors()
    {
        Assert.Throws<ArgumentException>(() => mixer.Group("gui"));
        Assert.Throws<ArgumentException>(() => mixer["gui_volume"] = 0);
    }

    [Theory]
    [InlineData("bgm", 3000, 350, 0, 0.02)]
    [InlineData("bgm", 100, 350, 0.3, 0.5)]
    [InlineData("bgm", 3000, 22000, 0.39, 0.41)]
    [InlineData("sfx", 3000, 350, 0.39, 0.41)]
    public void Music_can_be_muffled(string group, double hertz, float frequency, double least, double most)
    {
        (mixer["frequency"], mixer["resonance"]) = (frequency, 0);
        Play(Tone(hertz), group);
        Run(0.1);
        Run(0.2);
        Assert.InRange(speaker.Peak, least, most);
    }

    [Fact]
    public void Equal_hits_of_one_moment_sound_as_one_and_repeats_grow_softer()
    {
        var hit = Tone(seconds: 0.1, name: "hit");
        for (int i = 0; i < 15; i++) Play(hit);
        Run(0.2);
        Assert.Equal(0.4, speaker.Peak, 0.01);

        Play(hit);
        Run(0.2);
        Assert.InRange(speaker.Peak, 0.2, 0.36);
        Play(Tone(seconds: 0.1, name: "another"));
        Run(0.2);
        Assert.Equal(0.4, speaker.Peak, 0.01);

        Run(4);
        Play(hit);
        Run(0.2);
        Assert.Equal(0.4, speaker.Peak, 0.01);
    }

    [Fact]
    public void A_crowd_is_hardly_louder_than_one_and_keeps_no_beat()
    {
        var hit = new AudioClip("hit", [.. Tone(seconds: 0.02).Takes, .. Tone(seconds: 0.02).Takes]);
        double Hit()
        {
            Play(hit);
            Run(0.04);
            return speaker.Heard.Sum(value => value * value);
        }
        double first = Hit();
        var hits = Enumerable.Range(0, 500).Select(_ => Hit()).ToList();
        Assert.InRange(hits.Sum() / 20, 0, 1.5 * first);                      // a second's worth
        var heard = Enumerable.Range(0, hits.Count).Where(i => hits[i] > 0).ToList();
        Assert.InRange(heard.Count, 100, 250);
        Assert.True(heard.Zip(heard.Skip(1), (a, b) => b - a).Distinct().Count() >= 3);
    }

    [Fact]
    public void Every_take_has_its_turn()
    {
        var clip = new AudioClip("takes", [.. Tone(volume: 0.1f, seconds: 0.05).Takes, .. Tone(volume: 0.3f, seconds: 0.05).Takes]);
        var source = new AudioSource(mixer.Group("sfx")) { Clip = clip };
        var peaks = new HashSet<double>();
        for (int i = 0; i < 20; i++)
        {
            source.Play();
            Run(5);
            peaks.Add(Math.Round(speaker.Peak, 1));
        }
        Assert.Equal([0.1, 0.3], peaks.Order());
    }

    [Fact]
    public void Many_different_sounds_are_bent_below_the_limit()
    {
        for (int i = 0; i < 15; i++) Play(Tone(hertz: 300 + i, name: $"{i}"));
        Run(0.3);
        Assert.InRange(speaker.Peak, 0.9, 1);
    }

    [Fact]
    public void Stopping_does_not_click()
    {
        var source = Play(Tone(hertz: 100), loop: true);
        Run(0.1);
        source.Stop();
        Assert.False(source.IsPlaying);
        Run(0.1);
        Assert.InRange(speaker.LargestStep, 0.001, 0.01);
        Assert.Equal(0, speaker.Heard[^1]);
    }

    [Fact]
    public void Standing_still_and_going_on_does_not_click()
    {
        Play(Tone(hertz: 100), loop: true);
        Run(0.1);
        speaker.Heard.Clear();
        mixer.Rest();
        Assert.Equal(0, speaker.Heard[^1]);
        for (int i = 0; i < 5; i++) mixer.Advance(0.02);
        Assert.InRange(speaker.LargestStep, 0.001, 0.01);
        Assert.Equal(0.4, speaker.Peak, 0.01);
    }

    [Fact]
    public void A_speaker_that_goes_away_is_not_missed()
    {
        var source = Play(Tone(seconds: 0.2));
        speaker.IsGone = true;
        Run(0.3);
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Playing_allocates_nothing(bool hasSpeaker)
    {
        var mixer = new Mixer(hasSpeaker ? new TestSpeaker { Forgets = true } : null);
        var source = Play(Tone(seconds: 0.1), on: mixer);
        Play(Tone(), "bgm", loop: true, mixer);
        for (int i = 0; i < 20; i++) mixer.Advance(0.02);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
        {
            if (i % 10 == 0) source.Play();
            mixer.Advance(0.02);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class TestSpeaker : ISpeaker
    {
        public List<float> Heard { get; } = [];
        public bool IsGone { get; set; }
        public bool Forgets { get; init; }
        public int Wanted => Mixer.Rate / 50;
        public double Peak => Heard.Count == 0 ? 0 : Heard.Max(Math.Abs);

        public double LargestStep => Enumerable.Range(1, Heard.Count / 2 - 1).Max(i => Math.Abs(Heard[2 * i] - Heard[2 * i - 2]));

        public bool Take(ReadOnlySpan<float> stereo)
        {
            if (!Forgets) Heard.AddRange(stereo);
            return !IsGone;
        }
    }
}
