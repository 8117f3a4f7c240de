/*
 * Listens to the sound the mixer really puts out while BGMusic fades between clips. The
 * constructor installs a Tape as the speaker, which keeps the samples, and each test runs the host
 * and then measures them. Loudest empties the tape first, so its peak covers only the seconds it
 * was given.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class BGMusicTests : HostFixture
{
    private readonly Tape tape = new();
    private readonly BGMusic music;

    public BGMusicTests()
    {
        Mixer.Main = new Mixer(tape);
        music = Templates.Place(new SceneObject("music") { new BGMusic() }).Get<BGMusic>()!;
    }

    /// <summary>
    /// One second of a sine. A whole number of hertz ends on a full cycle, so the clip can repeat
    /// without a jump.
    /// </summary>
    private static AudioClip Hum(double hertz) =>
        new($"{hertz}", Recording.Pack(8000, [.. Enumerable.Range(0, 8000).Select(i => (float)Math.Sin(Math.Tau * hertz * i / 8000))]));

    private double Loudest(float seconds)
    {
        tape.Heard.Clear();
        host.Run(seconds);
        return tape.Heard.Max(Math.Abs);
    }

    [Fact]
    public void Three_changes_in_a_breath_never_click()
    {
        AudioClip first = Hum(100), second = Hum(120);
        foreach (var clip in new[] { first, second, Hum(140), second, first })
        {
            // A new change comes every 0.9 seconds while a fade takes 2, so fades are cut short by
            // the next.
            music.FadeIn(clip, 2, ChannelNames.bgm, 0.3f);
            host.Run(0.9f);
        }
        Assert.Same(first, music.GetNowPlaying());
        // Samples of both ears alternate, so every second one is compared; a click would be a
        // large step between neighbours.
        Assert.InRange(Enumerable.Range(1, tape.Heard.Count / 2 - 1).Max(i => Math.Abs(tape.Heard[2 * i] - tape.Heard[2 * i - 2])), 0, 0.02);
        host.Run(3);
        Assert.Equal(0.3, Loudest(0.5f), 0.01);
    }

    [Fact]
    public void It_steps_back_for_a_fanfare()
    {
        music.FadeIn(Hum(100), 0, ChannelNames.bgm, 0.3f);
        host.Run(0.5f);
        music.MakeRoom();
        host.Run(0.2f);
        Assert.InRange(Loudest(0.3f), 0.1, 0.2);
        host.Run(3);
        Assert.Equal(0.3, Loudest(0.3f), 0.01);
    }

    private sealed class Tape : ISpeaker
    {
        public List<float> Heard { get; } = [];
        public int Wanted => Mixer.Rate / 60;

        public bool Take(ReadOnlySpan<float> stereo)
        {
            Heard.AddRange(stereo);
            return true;
        }
    }
}
