/*
 * Paints a seamless strip of conifers with two calls of Row, the hazy back row first and the
 * nearer one over it. Row fixes the place and height of its trees, then finds each cluster's
 * colour by testing it against them all.
 */
namespace Assets;

/// <summary>The far edge of the wood: two rows of conifers, the back row half lost in the haze.</summary>
public static class ForestConifers
{
    public static Painting Paint(Landscape land)
    {
        var tile = Painting.Seamless(256, 80);
        Row(tile, land.Far.Towards(land.Haze, .45f)[..3], seed: 0, trees: 22, foot: 14, height: 26, more: 18, tiers: 5);
        Row(tile, land.Far, seed: 1, trees: 17, foot: 2, height: 22, more: 20, tiers: 4.4f);
        return tile.Close();
    }

    private static void Row(Painting tile, uint[] shades, int seed, int trees, int foot, float height, float more, float tiers)
    {
        int period = tile.Period;
        var row = new (float X, float Height)[trees];
        for (int k = 0; k < trees; k++) row[k] = ((k + .2f + .6f * Grain.Chance(k, seed, 2)) * period / trees, height + Grain.Chance(k, seed, 3) * more);

        tile.Clusters(2.6f, 2.2f, 120 + seed, (x, y, _) =>
        {
            uint colour = 0;
            foreach (var tree in row)
            {
                float down = (y - (tile.Height - foot - tree.Height)) / tree.Height;
                if (down < 0) continue;
                float tier = down * tiers - MathF.Floor(down * tiers);
                // The width grows from .55 to 1.15 of its share within a tier and then jumps back,
                // which makes the saw-toothed outline.
                float half = (tree.Height * .20f + 2.2f) * (.14f + MathF.Min(down, 1) * .86f) * (.55f + .6f * tier);
                // Distance to the nearest copy of the tree across the seam: x 250 and a tree at 4
                // give -10, not 246.
                float across = (((x - tree.X) % period + period * 1.5f) % period - period * .5f) / half;
                if (MathF.Abs(across) > 1) continue;
                int step = across < -.1f ? tier > .62f ? 3 : 2 : across < .5f ? 1 : 0;
                colour = shades.At(step - (tier < .2f ? 1 : 0) - (down > .8f ? 1 : 0));
            }
            return colour;
        });
    }
}
