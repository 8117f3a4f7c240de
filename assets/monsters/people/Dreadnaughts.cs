/*
 * Draws two plated giants from one shared body. Dreadnaught calls PlateGiant directly, while
 * BizarroDreadnaught sets its colour changes on the clay first and then calls it with the flag on.
 * PlateGiant builds the figure and ends in TowerShield, handing on the flag to turn the shield
 * over.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Dreadnaught(Clay clay) => PlateGiant(clay, bizarre: false);

    [Fuses]
    public static void BizarroDreadnaught(Clay clay)
    {
        // PlateGiant names Iron, Black and Red itself, so the variant pairs each with another
        // colour here. Steel has no pair, so rivets and spikes keep it.
        clay.Recolour((Iron, Pink), (Black, Aqua), (Red, Gold));
        PlateGiant(clay, bizarre: true);
    }

    private static void PlateGiant(Clay clay, bool bizarre)
    {
        clay.Part(Black, -.2).Limb((8, 19, 4), (14, 11, 3)); // far arm
        clay.Part(Iron).Limb((14, 11, 1), (14, 27, 1)).Oval(14, 28, 3.6, 3.4); // mace
        clay.Grid(10, 33, "...4..../......../......../4......4/......../......../......../...4....", Steel, line: true);
        clay.Part(Iron, -.2).Oval(14, 10, 3, 2.8);
        clay.Part(Black, -.3).Limb((5, 7, 4), (6, 2.5, 3.6)); // far leg
        clay.Part(Black).Limb((-5, 7, 4.2), (-6, 2.5, 3.8)); // near leg
        clay.Part(Iron).Blob((-12, 20), (-6, 25), (7, 25), (12, 20), (10, 8), (5, 5), (-6, 5), (-11, 8)); // breastplate
        clay.Tint(Black).Limb((-12, 9, 1.3), (12, 9, 1.3)).Limb((0, 9, .7), (0, 24, .7));
        clay.Grid(-9, 20, "4...............4/................./4...............4", Steel); // rivets
        clay.Part(Black, .1).Oval(9, 22, 4, 3.6); // far shoulder
        clay.Part(Iron, .15).Blob((-4, 21), (-4, 28), (1, 32), (7, 31), (9, 26), (8, 21), (2, 19)); // helmet
        clay.Part(Red).Soft().Blob((-2, 31), (-7, 35), (-2, 36), (4, 34), (3, 31)); // plume
        // The bizarre visor starts five units further left and has its slit mirrored, so the
        // helmet faces the other way.
        if (bizarre) clay.Grid(-3, 27, "KKKKKKK/KCCCKKK/KKKKKKK/K.K.K.K");
        else clay.Grid(2, 27, "KKKKKKK/KKKRRRK/KKKKKKK/K.K.K.K");
        clay.Part(Black, .15).Join(-9, 20, 3).Limb((-10, 19, 4.4), (-13, 12, 3.6)); // near arm
        clay.Part(Iron, .1).Blob((-15, 19), (-13, 25), (-7, 25), (-5, 21), (-9, 18)); // near shoulder
        TowerShield(clay, bizarre);
    }

    private static void TowerShield(Clay clay, bool upsideDown)
    {
        (double, double)[] edge = [(-22, 22), (-15, 24), (-8, 22), (-8, 6), (-15, 0), (-22, 6)];
        // Taking y from 24 mirrors the outline within its range of 0 to 24: (-8, 6) becomes (-8,
        // 18), and the long taper ends up at the top.
        if (upsideDown) edge = [.. edge.Select(point => (point.Item1, 24 - point.Item2))];
        // These heights are symmetric about 12, so the spikes fit either outline. Their bases at x
        // -20 lie inside the shield's edge at -22, which hides the join.
        foreach (double y in (double[])[18, 12, 6])
            clay.Part(Steel).Polygon((-20, y + 1.5), (-26, y), (-20, y - 1.5));
        clay.Part(Iron, .1).Polygon(edge).Tint(Red).Limb((-15, 0, 1.2), (-15, 24, 1.2)).Limb((-22, 14, 1.2), (-8, 14, 1.2));
        clay.Part(Steel).Soft().Oval(-15, 14, 2.6, 2.6);
    }
}
