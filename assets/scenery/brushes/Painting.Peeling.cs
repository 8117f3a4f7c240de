using Engine;

namespace Assets;

public sealed partial class Painting
{
    /// <summary>What the player can peel off has a cut edge of cream and a ring of ink; its fixed doubles have neither.</summary>
    public Painting Peelable() => Outlined(Palette.Cream[3], roundCorners: false).Outlined(Palette.Outline);

    /// <summary>
    /// The same with its lower right corner lifted, so that it asks to be peeled. The corner is folded over:
    /// what lay beyond the fold shows its paper back on this side.
    /// </summary>
    public Painting Peelable(int lifted)
    {
        var sticker = Outlined(Palette.Cream[3], roundCorners: false);
        if (lifted == 0) return sticker.Outlined(Palette.Outline);
        int corner = 0;
        for (int y = 0; y < sticker.Height; y++)
            for (int x = 0; x < sticker.Width; x++)
                if (sticker.Filled(x, y)) corner = Math.Max(corner, x + y);

        int fold = corner - 2 * lifted;
        var folded = new Painting(sticker.Width, sticker.Height);
        for (int y = 0; y < sticker.Height; y++)
            for (int x = 0; x < sticker.Width; x++)
            {
                if (x + y <= fold && !folded.Filled(x, y)) folded[x, y] = sticker[x, y];
                if (x + y > fold && sticker.Filled(x, y)) folded[fold - y, fold - x] = x + y == fold + 1 ? paperEdge : paperBack;
            }
        return folded.Outlined(Palette.Outline);
    }

    private static readonly uint paperBack = Picture.Pixel(0xc99f7d), paperEdge = Picture.Pixel(0xf0d3a0);
}
