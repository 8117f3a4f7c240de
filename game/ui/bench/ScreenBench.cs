using Engine;

namespace Vostle;

/// <summary>A screen that can be opened by itself, with the checks that every screen has to pass.</summary>
public abstract class ScreenBench : SceneTest
{
    protected void CheckPixels() => Check("every pixel is whole", CrookedPixels.Find);

    /// <summary>In the whole game, all but what floats over the fights.</summary>
    protected void CheckTexts() => Check("every text can be read", static () => Objects.FindName("upper") == null
        ? List(Legibility.Find())
        : List(new[] { "upper", "lower", "over", "root_canvas" }.Select(Objects.FindName).OfType<SceneObject>().SelectMany(Legibility.Find)));

    /// <summary>Only on a part of the screen, where the game behind it has letters of the same colour.</summary>
    protected void CheckTexts(Func<SceneObject> part) => Check("every text can be read", () => List(Legibility.Find(part())));

    private static string? List(IEnumerable<string> faults) => string.Join('\n', faults) is { Length: > 0 } list ? list : null;
}
