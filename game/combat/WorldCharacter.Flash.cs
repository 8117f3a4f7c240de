using Engine;

namespace Vostle;

/// <summary>A hit shows at once: the body turns white for a moment.</summary>
public partial class WorldCharacter
{
    private const float flash_time = 0.07f;

    private void Flash()
    {
        if (character_renderer.Sprite is not { } normal || Sprites.Get(normal.Shelf, normal.Name + "_flash") is not { } white) return;
        character_renderer.Sprite = white;
        Tweens.Later(flash_time, () =>
        {
            if (this.Exists() && character_renderer.Sprite == white) ShowKind();
        });
    }
}
