using Engine;

namespace Vostle;

/// <summary>Writes a picture of the screen into the data folder when S is pressed.</summary>
public sealed class Screenshotter : Component, ILate
{
    private const string file = "screenshot.png";

    private Task last = Task.CompletedTask;

    public void Late(float dt)
    {
        // An S that is typed into a text field asks for no picture.
        if (Keys.Down(Key.S) && TextField.Focused == null && last.IsCompleted) Keep(Host.Current!.Shot());
    }

    /// <summary>Writes the picture on another thread: packing it takes longer than a frame.</summary>
    private void Keep(Picture picture)
    {
        var files = Storage.Files;
        last = new(() => Keep(picture, files));
        if (files.IsSlow) last.Start(TaskScheduler.Default);
        else last.RunSynchronously();
    }

    private static void Keep(Picture picture, IFiles files)
    {
        try { files.Write(file, Png.Write(picture)); }
        catch (Exception e) { MainThread.Post(() => Log.Warning($"The picture of the screen can't be saved: {e.Message}")); }
    }
}
