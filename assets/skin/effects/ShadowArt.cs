/*
 * Fills ellipses of one colour row by row, 8 to 88 wide in steps of 4; the frame number serves as
 * the size.
 */
using Engine;

namespace Assets;

/// <summary>Where a body touches the ground: "contact_shadow_3" is 3 steps wider than the narrowest.</summary>
public sealed class ShadowArt : IArtSource
{
    private const int Sizes = 21, Narrowest = 8, Step = 4;

    private static readonly uint dusk = Palette.Clear(Palette.Shadow, 102);

    public string Texture => "main";

    public IEnumerable<Art> All() => Effects.Frames("contact_shadow", Sizes, null, size => Ellipse(Narrowest + Step * size));

    private static Picture Ellipse(int width)
    {
        // Whole division adds 2 for each full 12 of width, so the height stays odd: 3 at width 8,
        // 17 at 88.
        int height = 3 + width / 12 * 2;
        var shadow = new Picture(width, height);
        for (int y = 0; y < height; y++)
        {
            // Measured at the middle of the row, this stays between -1 and 1, so the root below is
            // real.
            float down = (y + 0.5f - height / 2f) / (height / 2f);
            int half = (int)MathF.Round(width / 2f * MathF.Sqrt(1 - down * down));
            shadow.Row(width / 2 - half, y, half * 2, dusk);
        }
        return shadow;
    }
}
