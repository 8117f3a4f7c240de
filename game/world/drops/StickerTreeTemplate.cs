/*
 * Registers the forest's sticker tree and the two kinds of apple that hang on it, each under the
 * name by which the tree's template looks it up.
 */
using System.Numerics;
using Engine;

namespace Vostle;

[Content]
public static class StickerTreeTemplate
{
    /// <summary>
    /// Places relative to the tree. The template spreads them into two new lists, because
    /// WorldStickerTree shuffles its chosen list in place, and this array has to keep its order.
    /// </summary>
    private static readonly Vector2[] sockets = [new(-0.22f, 0.14f), new(0.02f, 0.27f), new(0.2f, 0.2f), new(-0.05f, 0.05f), new(0.17f, 0.02f)];

    public static void Register()
    {
        Templates.Register("world/forest/apple_sticker", static () => new("") { new SpriteRenderer(), new UnpeelableApple() });
        Templates.Register("world/forest/peelable_apple", static () =>
            PeelableSticker.On(new("") { new SpriteRenderer(), new AnimatedSprite { fps = 6 }, new PeelableApple() }));
        Templates.Register("world/forest/fabs/sticker_tree", static () => new("")
        {
            new SpriteRenderer(), new ParallaxElement(), new WorldChunkReference(),
            new WorldStickerTree
            {
                peelable_sticker_fab = Templates.Get("world/forest/peelable_apple"), unpeelable_sticker_fab = Templates.Get("world/forest/apple_sticker"),
                regular_sockets = [.. sockets], corrupt_sockets = [.. sockets],
            },
        });
    }
}
