using Engine;

namespace Desktop;

/// <summary>Pictures of the screen: one every 5 seconds of game time, and one at the end.</summary>
internal sealed class Shots
{
    /// <summary>Seconds between two pictures.</summary>
    private const float Every = 5;

    private readonly Host host;
    private readonly string folder;
    private double next = Every;

    public Shots(Host host, string folder) => (this.host, this.folder) = (host, folder);

    public void Step()
    {
        if (Clock.Now < next - Clock.Due) return;
        Save($"{next:0000}");
        next += Every;
    }

    public void End() => Save("end");

    /// <summary>A full disk must not end the game before it has saved.</summary>
    private void Save(string name)
    {
        try
        {
            Directory.CreateDirectory(folder);
            host.Seen().Save(Path.Combine(folder, name + ".png"));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"The picture can't be kept: {e.Message}"); }
    }
}
