namespace Engine;

/// <summary>
/// Sprites drawn twice as large without larger pixels: a corner takes the colour that its two outer neighbours share,
/// so that lines stay thin and edges round.
/// </summary>
public static class Enlarged
{
    private static readonly Dictionary<Sprite, Sprite> made = [];

    public static Sprite Of(Sprite sprite)
    {
        if (made.TryGetValue(sprite, out var large)) return large;
        var picture = Enlarge(sprite);
        return made[sprite] = new()
        {
            Name = sprite.Name, Texture = new($"{sprite} enlarged", picture.Width, picture.Height, picture.Pixels),
            Width = picture.Width, Height = picture.Height, Pivot = sprite.Pivot,
        };
    }

    private static Picture Enlarge(Sprite sprite)
    {
        uint At(int x, int y) => x < 0 || y < 0 || x >= sprite.Width || y >= sprite.Height
            ? 0 : sprite.Texture.Pixels[(sprite.Top + y) * sprite.Texture.Width + sprite.Left + x];

        var large = new Picture(sprite.Width * 2, sprite.Height * 2);
        for (int y = 0; y < sprite.Height; y++)
            for (int x = 0; x < sprite.Width; x++)
            {
                uint own = At(x, y), above = At(x, y - 1), below = At(x, y + 1), left = At(x - 1, y), right = At(x + 1, y);
                large[2 * x, 2 * y] = left == above && left != below && above != right ? left : own;
                large[2 * x + 1, 2 * y] = above == right && above != left && right != below ? right : own;
                large[2 * x, 2 * y + 1] = left == below && left != above && below != right ? left : own;
                large[2 * x + 1, 2 * y + 1] = below == right && below != left && right != above ? right : own;
            }
        return large;
    }
}
