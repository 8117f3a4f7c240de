using Engine;

namespace Vostle;

/// <summary>A new level: the building shines, and its mark jumps into the row.</summary>
public sealed class BuildingFeast : Component
{
    private const float flash_time = 0.5f, brightest = 0.7f;
    private const int num_sparks = 14;

    public Image flash;
    public SparkBurst burst;

    /// <summary>Makes the feast, which lies over the picture.</summary>
    public static BuildingFeast Make()
    {
        var (flash, burst) = (Skin.Fill(Rgba.Clear), new SparkBurst { reach = 60, flight = 0.6f });
        var feast = new BuildingFeast { flash = flash, burst = burst };
        _ = new SceneObject("feast") { feast, flash.Fill(), new SceneObject("burst") { Rectangle.Middle(0, 0), burst } };
        return feast;
    }

    public void Begin(SceneObject mark)
    {
        Tweens.Kill(flash);
        flash.Color = Tone.Bright with { A = brightest };
        flash.Fade(0, flash_time).Real();
        burst.Fire(Tone.Bright, num_sparks);
        Tweens.Kill(mark, complete: true);
        mark.PunchPosition(new(0, 6), flash_time, 0, 0).Real();
    }
}
