namespace Engine;

public sealed partial class Host
{
    /// <summary>The same engine without window and sound device; its clock is moved by hand.</summary>
    public static Host Headless(int seed = 1, DateTime? date = null, bool draw = false)
    {
        var host = new Host(new Raster(), draw);
        return host;
    }

    /// <summary>One frame of at most 0.1 s.</summary>
    public void Frame(float dt = 1 / 60f) => RunFrame(dt);

    public void Run(float seconds, float dt = 1 / 60f)
    {
        for (int i = (int)MathF.Round(seconds / dt); i > 0; i--) Frame(dt);
    }

    public void Load(string scene) => Scenes.Load(scene);

    public void LoadAlone(string scene) => Scenes.LoadAlone(scene);

    /// <summary>The picture drawn last.</summary>
    public Picture Shot() => ((Raster)painter).Target;
}
