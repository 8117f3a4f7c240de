using Engine;

namespace Vostle;

/// <summary>The sticker to peel, in the colours of its forest.</summary>
public sealed class PeelableApple : Component
{
    protected override void Created() => Get<AnimatedSprite>()!.frames = Sprites.Frames(WorldStickerTree.GetAtlas(), "apple_peelable");
}

/// <summary>A sticker that belongs to the tree.</summary>
public sealed class UnpeelableApple : Component
{
    protected override void Created() => Get<SpriteRenderer>()!.Sprite = AtlasProvider.Get(WorldStickerTree.GetAtlas(), "apple_sticker");
}
