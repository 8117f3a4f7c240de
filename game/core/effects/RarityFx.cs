using Engine;

namespace Vostle;

/// <summary>The glow of a rare monster.</summary>
public sealed class RarityFx : Component
{
    public AnimatedSprite animated_sprite_bg;
    public AnimatedSprite animated_sprite_fg;

    public void Init(WorldCharacter character) { }
}
