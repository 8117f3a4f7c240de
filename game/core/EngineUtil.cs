using Engine;

namespace Vostle;

/// <summary>Finds what the scenes share.</summary>
public static partial class EngineUtil
{
    public const int pixels_per_unit = 100;

    /// <summary>The object that is scaled to the screen, with all that stands under it.</summary>
    public static SceneObject? GetRoot() => Objects.FindTag("root");

    public static float GetRootScale() => GetRoot()?.WorldScale.X ?? 1;

    public static Camera? GetMainCamera() => Camera.Main;

    public static Camera? GetGUICamera() => Objects.FindTag("gui_cam")?.Get<Camera>();

    public static Canvas? GetGUICanvas() => Objects.FindTag("scene_canvas")?.Get<Canvas>();

    public static Canvas? GetRootCanvas() => Objects.FindTag("root_canvas")?.Get<Canvas>();

    public static SceneObject? GetSceneRoot() => Objects.FindTag("scene_root");

    public static AudioPlayer? GetAudioPlayer() => GetRoot()?.Get<AudioPlayer>();

    public static KeyEvents? GetKeyEvents() => GetRoot()?.Get<KeyEvents>();

    /// <summary>Shuts the whole interface against touches until the result is disposed.</summary>
    public static IDisposable? BlockInterface() => GetGUICanvas()?.Get<Group>()?.BlockTouches();
}
