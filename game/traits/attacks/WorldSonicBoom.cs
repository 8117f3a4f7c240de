using Engine;

namespace Vostle;

/// <summary>A roar that swells and fades.</summary>
public sealed class WorldSonicBoom : Sweep
{
    /// <summary>In seconds.</summary>
    private const float fade_time = 0.5f, fade_delay = 1;

    protected override void Started()
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Fade(1, fade_time).From(0);
        picture.Fade(0, fade_time).Delay(fade_delay);
    }
}
