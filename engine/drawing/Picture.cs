namespace Engine;

/// <summary>Pixels in memory, row by row from the top. A pixel is 0xAABBGGRR: red in the lowest byte, alpha not multiplied in.</summary>
public sealed class Picture(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public uint[] Pixels { get; } = new uint[width * height];

    public ref uint this[int x, int y] => ref Pixels[y * Width + x];

    public bool Holds(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height;

    /// <summary>0xRRGGBB, as colours are written in tables, to a pixel.</summary>
    public static uint Pixel(uint rgb, int alpha = 255) =>
        (uint)alpha << 24 | (rgb & 0xff) << 16 | (rgb & 0xff00) | (rgb >> 16 & 0xff);

    public Picture Cut(int x, int y, int width, int height)
    {
        var cut = new Picture(width, height);
        for (int row = 0; row < height; row++)
            Array.Copy(Pixels, (y + row) * Width + x, cut.Pixels, row * width, width);
        return cut;
    }

    /// <summary>Copies another picture in, pixel for pixel and without blending: for sheets and atlases.</summary>
    public void Put(Picture other, int x, int y)
    {
        for (int row = 0; row < other.Height; row++)
            Array.Copy(other.Pixels, row * other.Width, Pixels, (y + row) * Width + x, other.Width);
    }

    /// <summary>Lays another picture over this one, enlarged by whole steps and mirrored if asked. What lies outside is cut.</summary>
    public void Lay(Picture other, int x, int y, int zoom = 1, bool mirrored = false)
    {
        for (int row = 0; row < other.Height * zoom; row++)
            for (int column = 0; column < other.Width * zoom; column++)
            {
                if (!Holds(x + column, y + row)) continue;
                int from = column / zoom;
                ref uint below = ref this[x + column, y + row];
                below = Over(below, other[mirrored ? other.Width - 1 - from : from, row / zoom]);
            }
    }

    /// <summary>One pixel over another, with alpha.</summary>
    public static uint Over(uint below, uint above)
    {
        uint alpha = above >> 24, rest = 255 - alpha, under = (below >> 24) * rest / 255, sum = alpha + under;
        if (alpha == 255 || sum == 0) return alpha == 255 ? above : 0;
        uint Mix(int shift) => ((above >> shift & 255) * alpha + (below >> shift & 255) * under + sum / 2) / sum << shift;
        return sum << 24 | Mix(16) | Mix(8) | Mix(0);
    }

    /// <summary>Twice as large without larger pixels: a corner takes the colour that its two outer neighbours share, so edges stay round.</summary>
    public Picture Doubled()
    {
        var large = new Picture(Width * 2, Height * 2);
        uint At(int x, int y) => Holds(x, y) ? this[x, y] : 0;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                uint own = At(x, y), above = At(x, y - 1), below = At(x, y + 1), left = At(x - 1, y), right = At(x + 1, y);
                large[2 * x, 2 * y] = left == above && left != below && above != right ? left : own;
                large[2 * x + 1, 2 * y] = above == right && above != left && right != below ? right : own;
                large[2 * x, 2 * y + 1] = left == below && left != above && below != right ? left : own;
                large[2 * x + 1, 2 * y + 1] = below == right && below != left && right != above ? right : own;
            }
        return large;
    }

    public void Save(string path) => Png.Save(this, path);

    public static Picture Load(string path) => Png.Read(File.ReadAllBytes(path));
}
