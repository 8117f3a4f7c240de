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
    }
}
