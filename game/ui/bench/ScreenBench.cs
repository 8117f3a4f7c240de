using Engine;

namespace Vostle;

/// <summary>A screen that can be opened by itself, with the checks that every screen has to pass.</summary>
public abstract class ScreenBench : SceneTest
{
    protected void CheckPixels() => Check("every pixel is whole", static () => CrookedPixels.Find() == null);

    /// <summary>In the whole game, all but what floats over the fights.</summary>
    protected void CheckTexts() => Check("every text can be read", static () => Objects.FindName("upper") == null
        ? Legibility.Find().Count == 0
        : new[] { "upper", "lower", "over", "root_canvas" }.All(static part => Objects.FindName(part) is not { } found || Legibility.Find(found).Count == 0));
}
