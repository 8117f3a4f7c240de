using Engine;

namespace Vostle;

/// <summary>Maps, what lies on them, and what is said about them.</summary>
[Content]
public static class WorldTemplates
{
    public static void Register()
    {
        Templates.Register("world/chunk", () => new("") { new WorldChunk() });
        Templates.Register("world/item", () => new("")
        {
            new SpriteRenderer(),
            new Box { IsTrigger = true, Size = new(0.16f, 0.3f) },
            new WorldItem { gold_sfx = AudioClips.Get("gold_sfx"), announce_text_fab = Templates.Get("world/announce_text") },
        });
        Templates.Register("world/system_message", () => new("")
        {
            Rectangle.At(0, 0, 234, 35), new Group(),
            new SceneObject("plate")
            {
                new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Fit = Fit.Both }, Skin.WorldPlate(),
                new Column { Insets = new(6, 4, 6, 3), Spacing = 2 }, Text.Caption("", color: Tone.Bright).Free("heading"), Text.Body().Free("text"),
            },
        });
    }
}
