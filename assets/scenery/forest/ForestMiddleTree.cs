using static System.MathF;

namespace Assets;

/// <summary>A tree at half distance, behind the hedge.</summary>
public static class ForestMiddleTree
{
    public static Painting Paint(Landscape land)
    {
        const int height = 98, clumps = 11, seed = 5;
        var picture = new Painting(66, 172);
        int top = picture.Height - height;
        float middle = picture.Width / 2f;
        var leaf = land.Middle.Towards(land.Haze, .16f);

        for (int y = top + height / 3; y < picture.Height; y++)
            for (int x = -4; x <= 4; x++)
                if (Abs(x) <= 2.2f + Max(0, 6 - (picture.Height - y)) * .4f) picture[(int)middle + x, y] = leaf[x < -1 ? 1 : 0];

        var tree = new Painting(picture.Width, height);
        var crown = new Foliage();
        for (int k = 0; k < clumps; k++)
        {
            float angle = k * 2.4f, reach = Sqrt(k / (float)clumps);
            crown.Clump(middle + Cos(angle) * reach * (middle - 11), height * .36f + Sin(angle) * reach * height * .25f,
                9 + Grain.Chance(k, 3, seed) * 5, (Grain.Chance(k, 4, seed) - .5f) * .1f);
        }
        crown.Paint(tree, leaf, 4, 2.8f, seed, 4, height * .7f);
        return picture.Lay(tree, 0, top);
    }
}
