/*
 * Tests the scores and also the checks that judge them. The first test renders each score and
 * expects all measures of the teacher and of the mix to pass. The other two plant a fault, in a
 * score's text or in rendered samples, and expect that fault to be reported.
 */
using Assets;
using Engine;

namespace Tests;

public class MusicTests
{
    /// <summary>
    /// On failure the message lists the failed measures and then the teacher's remarks, which say
    /// where to look.
    /// </summary>
    private static void AssertPasses(string name, IEnumerable<Measure> measures, IEnumerable<string> remarks) =>
        Assert.True(measures.All(measure => measure.Passes), $"{name}: {string.Join(", ", measures.Where(measure => !measure.Passes))}\n{string.Join('\n', remarks)}");

    [Fact]
    public void Every_piece_is_well_written_and_sounds_clean() =>
        Assert.All(SoundFiles.ScoreNames().AsParallel().Select(name =>
        {
            var score = SoundFiles.Score(name);
            var mix = Performance.Render(score, TestContext.Current.CancellationToken);
            var teacher = new Teacher(score);
            return (name, Measures: (Measure[])[.. teacher.Measures(), .. Measure.Of(score, mix.Left, mix.Right)], teacher.Remarks);
        }), piece => AssertPasses(piece.name, piece.Measures, piece.Remarks));

    /// <summary>Each fault is planted into the forest and must be found at its place.</summary>
    [Theory]
    [InlineData("D5 - B4 D5 G5 - . .  | D5", "C5 - B4 D5 G5 - . .  | D5", "A bar 1 beat 1: C5 is not in G")]
    [InlineData("| B4 - G4 B4 E5 - . .", "| B4 - F5 B4 E5 - . .", "A bar 3 beat 2: a leap of 6 semitones is hard to sing")]
    [InlineData("C3 - D3 C3 | B2 - G2 B2", "C3 - D3 F#3 | G3 - G2 B2", "A bar 5 beat 1: parallel octaves F#5/F#3 to G5/G3")]
    [InlineData("harp    . a b c . b c b", "harp    . G#4 - - . b c b", "A3 bar 2 beat 1.5: harp Ab4 rubs against pad A4")]
    [InlineData("form    A A2 B A3 C B2", "form    A A2 B A C B2", "A comes back unchanged")]
    public void The_teacher_finds_a_wrong_note(string right, string wrong, string remark)
    {
        string forest = SoundFiles.Text("scores/forest.txt");
        // Replace changes nothing when the text is absent, so this tells an outdated example from
        // a teacher that missed the fault.
        Assert.Contains(right, forest);
        var teacher = new Teacher(ScoreReader.Read("forest", forest.Replace(right, wrong)));
        // Only the start has to match, and other remarks may appear beside it.
        Assert.Contains(teacher.Remarks, found => found.StartsWith(remark));
    }

    [Fact]
    public void Listening_finds_a_spoilt_sound()
    {
        var score = SoundFiles.Score("underworld");
        var mix = Performance.Render(score, TestContext.Current.CancellationToken);
        // Lifts just the last sample of the left channel by 0.3.
        AssertFound("joint", i => i == mix.Left.Length - 1 ? 0.3 : 0);
        AssertFound("whistle %", i => 0.03 * Math.Sin(Math.Tau * 5000 * i / Synthesiser.Rate));
        AssertFound("constant", _ => 0.01);

        void AssertFound(string title, Func<int, double> fault)
        {
            // Spoils a fresh copy each time, so that the faults do not add up; the right channel
            // stays as rendered.
            float[] spoilt = [.. mix.Left.Select((value, i) => value + (float)fault(i))];
            Assert.Contains(Measure.Of(score, spoilt, mix.Right), measure => measure.Title == title && !measure.Passes);
        }
    }
}
