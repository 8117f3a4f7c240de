using Engine;

namespace Vostle;

/// <summary>S writes a picture of the screen into the data folder.</summary>
public sealed class Screenshotter : Component, ILate
{
    private const string name = "screenshot", ending = ".png";
    private const double read_for = 8;

    /// <summary>The next picture must not take the name of one that is still being written.</summary>
    private Task last = Task.CompletedTask;

    public void Late(float dt)
    {
        // Whoever types an S wants no picture.
        if (Keys.Down(Key.S) && TextField.Focused == null && last.IsCompleted) Keep(Host.Current!.Shot());
    }

    private void Keep(Picture picture)
    {
        var files = Storage.Files;
        last = new(() => Keep(picture, files));
        if (files.IsSlow) last.Start(TaskScheduler.Default);
        else last.RunSynchronously();
    }

    /// <summary>Packing it takes longer than a frame.</summary>
    private static void Keep(Picture picture, IFiles files)
    {
        string news;
        try
        {
            string file = name + ending;
            for (int i = 2; files.Exists(file); i++) file = name + i + ending;
            files.Write(file, Png.Write(picture));
            news = $"Picture saved:\n{Path.Combine(files.Folder ?? "", file)}";
        }
        catch (Exception e) { news = $"The picture can't be saved: {e.Message}"; }
        MainThread.Post(() => VostleUtil.GetDialogue()?.MaybeSay(news, read_for, true));
    }
}
