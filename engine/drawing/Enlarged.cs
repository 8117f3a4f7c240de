/*
 * Makes doubled copies of sprites, each with a texture of its own, by way of Picture.Doubled, and
 * keeps them so that a sprite is enlarged once.
 */
namespace Engine;

/// <summary>Sprites drawn twice as large without larger pixels, so that lines stay thin and edges round.</summary>
public static class Enlarged
{
    /// <summary>
    /// Nothing is ever removed, so the copies stay in memory.
    /// </summary>
    private static readonly Dictionary<Sprite, Sprite> made = [];

    public static Sprite Of(Sprite sprite)
    {
        if (made.TryGetValue(sprite, out var large)) return large;
        var picture = Cut(sprite).Doubled();
        return made[sprite] = new()
        {
            Name = sprite.Name, Texture = new(picture.Width, picture.Height, picture.Pixels),
            Width = picture.Width, Height = picture.Height, Pivot = sprite.Pivot,
        };
    }

    /// <summary>
    /// Cutting first makes Doubled see transparency beyond the sprite's edges, not its neighbours
    /// in the texture.
    /// </summary>
    private static Picture Cut(Sprite sprite)
    {
        var picture = new Picture(sprite.Width, sprite.Height);
        for (int y = 0; y < sprite.Height; y++)
            for (int x = 0; x < sprite.Width; x++)
                picture[x, y] = sprite.Texture.Pixels[(sprite.Top + y) * sprite.Texture.Width + sprite.Left + x];
        return picture;
    }
}
