using Engine;

namespace Vostle;

[Content]
public static class PointerTemplate
{
    private const int frames = 6;

    public static void Register() => Templates.Register("tutorial_pointer", static () => new("")
    {
        Rectangle.Middle(0, 0),
        new TutorialPointer { animations = [Animation("tapping", 10), Animation("arrow", 8)] },
        new SceneObject("arrow") { new Rectangle(), new Image { TakesTouches = false }, new AnimatedImage { use_unscaled_time = true } },
    });

    private static FrameList Animation(string name, float fps) =>
        new(name, [.. Enumerable.Range(0, frames).Select(frame => Skin.Sprite($"pointer_{name}_{frame}"))], fps);
}
