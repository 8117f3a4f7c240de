/*
 * Picks a shadow sprite by the body's width and height above the ground, after the frame's
 * movement, and shows none for a dead or pictureless body.
 */
using Engine;

namespace Vostle;

/// <summary>Stays on the ground while its body hops, and shrinks the higher it is.</summary>
public sealed class ContactShadow : Component, ILate
{
    private const float narrowest = 8, step = 4, share_of_body = 0.7f, narrower = 90;

    public IReadOnlyList<Sprite> sizes = [];
    public WorldCharacter character;

    public void Late(float dt)
    {
        var shown = Get<SpriteRenderer>()!;
        if (character.has_died || character.character_renderer.Sprite is not { } body)
        {
            shown.Sprite = null;
            return;
        }
        var holder = character.character_renderer.Owner.Parent!;
        float height = character.locomotion.GetHeight(), width = body.Width * holder.ScaleY * character.character_renderer.Owner.ScaleX * share_of_body;
        // A scaled width of 28 without lean gives (28 - 8) / 4 = 5 on the ground, and 2 at height
        // 0.1. The sizes must not be empty, or Clamp throws.
        shown.Sprite = sizes[Math.Clamp((int)((width - (height + character.lean.Y) * narrower - narrowest) / step), 0, sizes.Count - 1)];
        // Follows the holder sideways and takes the hop's height off again.
        Owner.Position = new(holder.X, -height);
    }
}
