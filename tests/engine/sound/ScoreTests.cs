using Engine;

namespace Tests;

public class ScoreTests
{
    private const string Head = "beats 4\nlead sine fall 0.2\nharp pluck C4\ndrum sine G2\n";

    private static string Written(string sections, string voice) => string.Join(' ', ScoreReader.Read("test", Head + sections).Notes()
        .Where(note => note.Voice == voice).Select(note => $"{NoteName.Of(note.Pitch)}@{note.Start}+{note.Length}"));

    [Theory]
    [InlineData("chords C\nlead C4 - . E4", "lead", "C4@0+2 E4@3+1")]
    [InlineData("chords C\nlead C4 D4 E4 F4 G4 A4 B4 C5", "lead", "C4@0+0.5 D4@0.5+0.5 E4@1+0.5 F4@1.5+0.5 G4@2+0.5 A4@2.5+0.5 B4@3+0.5 C5@3.5+0.5")]
    [InlineData("chords C | C\nlead C4 | -", "lead", "C4@0+8")]
    [InlineData("chords C | C\ndrum . x", "drum", "G2@2+2 G2@6+2")]
    [InlineData("chords C\nharp a b c d", "harp", "G3@0+1 C4@1+1 E4@2+1 G4@3+1")]
    [InlineData("chords C Am\nharp abc -", "harp", "G3@0+2 C4@0+4 E4@0+4 A3@2+2")]
    [InlineData("chords Am9\nharp abc", "harp", "C3@0+4 G3@0+4 B3@0+4")]
    [InlineData("chords C\nlead C4\nlead D4", "lead", null)]
    [InlineData("chords H\nlead C4", "lead", null)]
    [InlineData("chords C\nflute C4", "lead", null)]
    public void Signs_share_the_bar_and_hold_rest_or_follow_the_chord(string section, string voice, string? notes)
    {
        string text = $"section A\n{section}\nform A";
        if (notes == null) Assert.Throws<FormatException>(() => Written(text, voice));
        else Assert.Equal(notes, Written(text, voice));
    }

    [Fact]
    public void A_copied_section_keeps_what_is_not_written_anew()
    {
        const string text = "section A\nchords C\nlead C4\nharp a\nsection A2 like A\nlead E4\nform A A2";
        Assert.Equal("C4@0+4 E4@4+4", Written(text, "lead"));
        Assert.Equal("G3@0+4 G3@4+4", Written(text, "harp"));
    }

    [Fact]
    public void A_mistake_is_reported_with_its_line()
    {
        var error = Assert.Throws<FormatException>(() => ScoreReader.Read("tune", "lead sine fall\n"));
        Assert.Equal("tune, line 1: 'fall' needs a number", error.Message);
    }
}
