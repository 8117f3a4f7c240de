using Engine;

namespace Vostle;

/// <summary>An empty page with a camera, for looking at widgets.</summary>
internal static class BenchPage
{
    public static SceneObject Open()
    {
        var camera = new Camera { Background = Rgba.Hex(0x3a2739) };
        return Templates.Place(new("page") { new Canvas { Camera = camera }, new SceneObject("camera") { camera } });
    }
}
