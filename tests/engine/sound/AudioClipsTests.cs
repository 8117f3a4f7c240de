using Engine;

namespace Tests;

public sealed class AudioClipsTests : IDisposable
{
    private readonly string before = AudioClips.Folder, folder = Directory.CreateTempSubdirectory("vostle-clips").FullName;

    public AudioClipsTests() => AudioClips.Folder = folder;

    public void Dispose()
    {
        AudioClips.Folder = before;
        Directory.Delete(folder, recursive: true);
    }

    private void Write(string path, byte[] content)
    {
        string full = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllBytes(full, content);
    }

    [Fact]
    public void Effects_are_there_at_once_and_music_when_it_is_made()
    {
        Write("sounds/test_hit.clip", ClipFile.Write(Recording.Pack(Synthesiser.Rate, new float[320])));
        Write("music/test_tune.txt", "lead sine fall 0.2\nsection A\nchords C\nlead C4\nform A"u8.ToArray());
        Assert.Equal(0.01, AudioClips.Get("test_hit").Seconds, 0.0001);
        Assert.Same(AudioClips.Get("test_hit"), AudioClips.Get("test_hit"));
        Assert.Throws<ArgumentException>(() => AudioClips.Get("test_nothing"));

        Assert.False(AudioClips.Get("test_tune").IsLoaded);
        AudioClips.MakeMusic(Path.Combine(folder, "made"), "test_tune").Finish();
        MainThread.RunPosted();
        Assert.True(AudioClips.Get("test_tune").IsLoaded);
    }
}
