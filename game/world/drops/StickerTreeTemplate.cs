using Engine;

namespace Vostle;

[Content]
public static class StickerTreeTemplate
{
    private const string atlas = "forest_atlas";

    public static void Register()
    {
        Templates.Register("world/forest/apple_sticker", static () => new("") { new SpriteRenderer { Sprite = Sprites.Get(atlas, "apple_sticker") } });
        Templates.Register("world/forest/peelable_apple", static () =>
            PeelableSticker.On(new("") { new SpriteRenderer(), new AnimatedSprite { frames = Sprites.Frames(atlas, "apple_peelable"), fps = 6 } }));
        Templates.Register("world/forest/fabs/sticker_tree", static () => new("")
        {
            new SpriteRenderer { Sprite = Sprites.Get(atlas, "sticker_tree") }, new ParallaxElement(), new WorldChunkReference(),
            new WorldStickerTree
            {
                peelable_sticker_fab = Templates.Get("world/forest/peelable_apple"), unpeelable_sticker_fab = Templates.Get("world/forest/apple_sticker"),
                regular_sockets = [new(-0.22f, 0.14f), new(0.02f, 0.27f), new(0.2f, 0.2f), new(-0.05f, 0.05f), new(0.17f, 0.02f)],
            },
        });
    }
}
