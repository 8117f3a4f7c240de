using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>An empty page with a camera, for looking at widgets.</summary>
internal static class BenchPage
{
    public static SceneObject Open()
    {
        var camera = new Camera();
        return Templates.Place(new("page") { new Canvas { Camera = camera }, Skin.Fill(Rgba.Hex(0x3a2739)), new SceneObject("camera") { camera } });
    }

    /// <summary>The screen's pixel at a place on the page.</summary>
    public static Vector2 Point(float x, float y) => new(2 * x, Screen.Height - 2 * y);

    /// <summary>The whole game, without the picture before it. Calls back once everything in it has started.</summary>
    public static void OpenGame(Action? then = null)
    {
        ReadyPlayer.Make(VostleUtil.GetProfile());
        Scenes.LoadAlone("play", () => VostleUtil.GetPlayScene()!.Run(Begin(then)));
    }

    private static IEnumerator<Wait> Begin(Action? then)
    {
        // Its own offers would lie over what is to be seen.
        Objects.Find<HouseAdRunner>()!.Pause();
        yield return Wait.Frame;
        then.Raise();
    }
}
