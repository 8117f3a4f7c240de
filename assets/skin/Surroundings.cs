using Engine;

namespace Assets;

/// <summary>What lies beside the game where the screen is wider: a wood at night, too dark to draw the eye.</summary>
public sealed class Surroundings : IFileSource
{
    /// <summary>Its pixels grow in whole steps: just before the second one, the window is so high.</summary>
    private const int height = 720;
    private const uint night = 0xff20101a, moonlit = 0xff6a4652;

    public IEnumerable<BakedFile> Files() => [new("surroundings.png", () => Png.Write(Draw()))];

    private static Picture Draw()
    {
        var wood = GladeTrunks.Paint(ForestColours.Forest, height);
        var picture = new Picture(wood.Period, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < wood.Period; x++) picture[x, y] = Palette.Mix(night, moonlit, GetLight(wood[x, y]));
        return picture;
    }

    /// <summary>In few steps, or the eye would look for what is there.</summary>
    private static float GetLight(uint colour)
    {
        float light = ((colour & 255) * 0.3f + (colour >> 8 & 255) * 0.59f + (colour >> 16 & 255) * 0.11f) / 255;
        return MathF.Round(light * light * 6) / 6 * 0.6f;
    }
}
