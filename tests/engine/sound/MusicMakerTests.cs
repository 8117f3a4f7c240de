using Engine;

namespace Tests;

public sealed class MusicMakerTests : IDisposable
{
    private const string Score = "beats 4\nlead sine fall 0.2\nsection A\nchords C\nlead C4 E4 G4 C5\nform A";

    private readonly string folder = Directory.CreateTempSubdirectory("vostle-music").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private AudioClip Make(string score)
    {
        var clip = new AudioClip("tune");
        new MusicMaker(folder, [(clip, score)]).Finish();
        MainThread.RunPosted();
        Assert.True(clip.IsLoaded);
        return clip;
    }

    [Fact]
    public void Music_is_made_once_and_again_when_its_score_or_file_has_changed()
    {
        var clip = Make(Score);
        Assert.Equal(4 * 60 / 104.35, clip.Seconds, 0.001);

        string file = Assert.Single(Directory.GetFiles(folder));
        var kept = Recording.Pack(Synthesiser.Rate, new float[100]);
        File.WriteAllBytes(file, ClipFile.Write(kept));
        Assert.Equal(kept.Seconds, Make(Score).Seconds);

        File.WriteAllText(file, "damaged");
        Assert.Equal(clip.Seconds, Make(Score).Seconds);

        Assert.Equal(clip.Seconds / 2, Make("tempo 208.7\n" + Score).Seconds, 0.001);
        Assert.NotEqual(file, Assert.Single(Directory.GetFiles(folder)));
    }

    [Fact]
    public void A_folder_that_cannot_be_written_costs_only_the_keeping()
    {
        string blocked = Path.Combine(folder, "file");
        File.WriteAllText(blocked, "");
        var clip = new AudioClip("tune");
        new MusicMaker(blocked, [(clip, Score)]).Finish();
        MainThread.RunPosted();
        Assert.True(clip.IsLoaded);
    }
}
