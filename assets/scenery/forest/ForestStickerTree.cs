using static System.MathF;

namespace Assets;

/// <summary>A young tree on which the game hangs apple stickers. Its foot stands above the picture's lower edge, so that it is behind the path.</summary>
public static class ForestStickerTree
{
    private const int Clumps = 22, Foot = 90;

    public static Painting Paint(Landscape land)
    {
        var tree = new Painting(97, 100);
        new Form()
            .Curve((48, Foot, 7.5f), (48, 78, 4.5f), (46, 66, 4), (48, 50, 3.5f))
            .Limb((47, 66, 2.4f), (28, 52, 1.8f))
            .Limb((48, 62, 2.4f), (68, 50, 1.8f))
            .Limb((46, Foot - 2, 3), (36, Foot + 1, 1.5f))
            .Limb((50, Foot - 2, 3), (60, Foot + 1, 1.5f))
            .Paint(tree, land.Bark, 3, 9, 4, .5f, .4f, .24f);
        tree.Clear(0, Foot + 1, tree.Width, tree.Height - Foot - 1);
        tree.Moss(land.Grass, .7f, 11, Foot);

        var crown = new Foliage();
        for (int k = 0; k < Clumps; k++)
        {
            float angle = k * Foliage.GoldenAngle, reach = Sqrt((k + .5f) / Clumps);
            crown.Clump(48 + Cos(angle) * reach * 32, 34 + Sin(angle) * reach * 20, 11 + Grain.Chance(k, 3, 5) * 4);
        }
        crown.PaintCrown(tree, land.Leaf[1..], 4.4f, 3, 7, 4, 78);
        return tree;
    }
}
