using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Plays scores into clips on a thread of its own that takes only the time nobody else wants, and keeps the result.</summary>
public sealed class MusicMaker : IDisposable
{
    private readonly string folder;
    private readonly CancellationTokenSource stop = new();
    private readonly Thread thread;
    private bool canKeep = true;

    internal MusicMaker(string folder, (AudioClip Clip, string Text)[] scores)
    {
        this.folder = folder;
        thread = new Thread(() => Run(scores)) { Name = "music", IsBackground = true, Priority = ThreadPriority.Lowest };
        thread.Start();
    }

    /// <summary>Waits until every piece is made; the next frame has them.</summary>
    public void Finish() => thread.Join();

    public void Dispose()
    {
        stop.Cancel();
        thread.Join();
    }

    private void Run((AudioClip Clip, string Text)[] scores)
    {
        foreach (var (clip, text) in scores.Where(score => !Fetch(score.Clip, FileOf(score.Clip, score.Text))).ToList())
        {
            if (stop.IsCancellationRequested) return;
            try { Make(clip, text); }
            catch (OperationCanceledException) { return; }
            catch (Exception error) { MainThread.Post(() => Log.Error(error)); }
        }
    }

    private string FileOf(AudioClip clip, string text)
    {
        var mark = SHA256.HashData(Encoding.UTF8.GetBytes($"{Performance.Edition} {text}"));
        return Path.Combine(folder, $"{clip.Name}-{Convert.ToHexStringLower(mark, 0, 4)}{ClipFile.Ending}");
    }

    private static bool Fetch(AudioClip clip, string file)
    {
        try
        {
            if (!File.Exists(file)) return false;
            HandOver(clip, ClipFile.Read(File.ReadAllBytes(file)));
            return true;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException) { return false; }
    }

    private static void HandOver(AudioClip clip, params Recording[] takes) => MainThread.Post(() => clip.Load(takes));

    private void Make(AudioClip clip, string text)
    {
        var mix = Performance.Render(ScoreReader.Read(clip.Name, text), stop.Token);
        var recording = Recording.Pack(Synthesiser.Rate, mix.Left, mix.Right);
        HandOver(clip, recording);
        if (canKeep) Keep(recording, clip.Name, FileOf(clip, text));
        // The game hardly allocates: for hours, nothing else would clear away what this leaves behind.
        MainThread.Post(GC.Collect);
    }

    private void Keep(Recording recording, string name, string file)
    {
        string part = file + ".part";
        try
        {
            Directory.CreateDirectory(folder);
            foreach (string old in Directory.GetFiles(folder, name + "-*")) File.Delete(old);
            File.WriteAllBytes(part, ClipFile.Write(recording));
            File.Move(part, file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            canKeep = false;
            MainThread.Post(() => Log.Warning($"The music can't be kept: {e.Message}"));
            // Half a piece would take the last room on a full disk from the saves.
            if (File.Exists(part)) File.Delete(part);
        }
    }
}
