/*
 * Paints a seamless strip of grass by choosing one colour for each cluster: nothing above a wavy
 * edge, lighter grass just below it, darker further down.
 */
namespace Assets;

/// <summary>Dark tall grass with a ragged top, in front of the path.</summary>
public static class FrontGrass
{
    public static Painting Paint(uint[] grass, int height, float top = 9, float ragged = 1)
    {
        var tile = Painting.Seamless(256, height);
        return tile.Clusters(3, 8, 91, (x, y, luck) =>
        {
            // With ragged 0 the edge is a straight line at top.
            float edge = top - 5 * ragged + (Grain.Loop(x, tile.Period, 24, 0, 92) * 9 + (luck - .5f) * 6) * ragged, below = y - edge;
            if (below < 0) return 0;
            float shade = (below < 5 ? 2.4f : 1.6f - below / 40f) + (Grain.Loop(x, tile.Period, 11, y / 12f, 93) - .5f) * 1.5f + (luck - .5f) * .6f;
            return grass[Math.Clamp((int)shade, 0, 3)];
        }).Close();
    }
}
