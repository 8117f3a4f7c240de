using Engine;

namespace Vostle;

/// <summary>The shadow under a monster. It stays on the ground while the body hops, and shrinks meanwhile.</summary>
public sealed class ContactShadow : Component, ILate
{
    /// <summary>Widths of the pictures, in art pixels: the first, and what each next one has more.</summary>
    private const float narrowest = 8, step = 4;
    /// <summary>The shadow's width as a part of the body's.</summary>
    private const float share_of_body = 0.7f;
    /// <summary>Art pixels by which the shadow is narrower for each hundred that the body is up.</summary>
    private const float narrower = 90;

    /// <summary>The pictures of the shadow, the narrowest first.</summary>
    public IReadOnlyList<Sprite> sizes = [];
    public WorldCharacter character;

    public void Late(float dt)
    {
        var shown = Get<SpriteRenderer>()!;
        if (character.character_renderer.Sprite is not { } body)
        {
            shown.Sprite = null;
            return;
        }
        var holder = character.character_renderer.Owner.Parent!;
        float height = character.locomotion.GetHeight(), width = body.Width * holder.ScaleY * character.character_renderer.Owner.ScaleX * share_of_body;
        shown.Sprite = sizes[Math.Clamp((int)((width - (height + character.lean.Y) * narrower - narrowest) / step), 0, sizes.Count - 1)];
        shown.Color = Rgba.White.Fade(character.Presence);
        Owner.Position = new(holder.X, -height);
    }
}
