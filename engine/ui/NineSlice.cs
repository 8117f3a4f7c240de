namespace Engine;

/// <summary>A sprite whose corners keep their size. What lies between them along the edges is stretched or repeated; the middle is stretched.</summary>
internal static class NineSlice
{
    public static void Draw(Batch batch, Sprite sprite, in ScreenBox box, in Rgba color)
    {
        if (sprite.Border == 0)
        {
            Tile(batch, sprite, box, new(0, 0, box.Width, box.Height), new(0, 0, sprite.Width, sprite.Height), color);
            return;
        }
        // A box too small for both corners shows the outer part of each.
        float left = MathF.Min(sprite.Border, MathF.Ceiling(box.Width / 2)), right = MathF.Min(sprite.Border, box.Width - left);
        float top = MathF.Min(sprite.Border, MathF.Ceiling(box.Height / 2)), bottom = MathF.Min(sprite.Border, box.Height - top);
        ReadOnlySpan<float> x = [0, left, box.Width - right, box.Width], y = [0, top, box.Height - bottom, box.Height];
        ReadOnlySpan<float> u = [0, left, sprite.Width - right, sprite.Width], v = [0, top, sprite.Height - bottom, sprite.Height];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                var to = new Part(x[column], y[row], x[column + 1], y[row + 1]);
                if (to.Right <= to.Left || to.Bottom <= to.Top) continue;
                var from = new Part(u[column], v[row], u[column + 1], v[row + 1]);
                if (sprite.IsTiled && (row == 1) != (column == 1)) Tile(batch, sprite, box, to, from, color);
                else Put(batch, sprite, box, to, from, color);
            }
    }

    /// <summary>The nine parts as sprites of their own, row by row.</summary>
    public static Sprite[] Cut(Sprite sprite)
    {
        int border = sprite.Border;
        int[] x = [0, border, sprite.Width - border, sprite.Width], y = [0, border, sprite.Height - border, sprite.Height];
        return [.. Enumerable.Range(0, 9).Select(i => new Sprite
        {
            Name = sprite.Name, Shelf = sprite.Shelf, Texture = sprite.Texture,
            Left = sprite.Left + x[i % 3], Top = sprite.Top + y[i / 3], Width = x[i % 3 + 1] - x[i % 3], Height = y[i / 3 + 1] - y[i / 3],
        })];
    }

    private static void Tile(Batch batch, Sprite sprite, in ScreenBox box, in Part to, in Part from, in Rgba color)
    {
        float wide = from.Right - from.Left, high = from.Bottom - from.Top;
        if (wide <= 0 || high <= 0) return;
        // Along an edge only one direction repeats: across it, both have the same size.
        for (float y = to.Top; y < to.Bottom; y += high)
            for (float x = to.Left; x < to.Right; x += wide)
            {
                float right = MathF.Min(x + wide, to.Right), bottom = MathF.Min(y + high, to.Bottom);
                Put(batch, sprite, box, new(x, y, right, bottom), new(from.Left, from.Top, from.Left + right - x, from.Top + bottom - y), color);
            }
    }

    private static void Put(Batch batch, Sprite sprite, in ScreenBox box, in Part to, in Part from, in Rgba color) =>
        batch.Draw(sprite, box.AtX(to.Left), box.AtY(to.Bottom), box.AtX(to.Right), box.AtY(to.Top), color,
            from.Left / sprite.Width, from.Top / sprite.Height, from.Right / sprite.Width, from.Bottom / sprite.Height);

    /// <summary>A part of a box or a sprite, from its upper left corner, y down.</summary>
    private readonly record struct Part(float Left, float Top, float Right, float Bottom);
}
