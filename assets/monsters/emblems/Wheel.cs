/*
 * Shapes a burning wheel with a skull on its hub, and a bizarre variant with training wheels and a
 * bell. Everything in Wheel is placed around the centre (0, 17), flames first so that the rim
 * covers their roots. The variant recolours, calls Wheel, and adds its extras in materials outside
 * the recolouring list.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Wheel(Clay clay)
    {
        for (int i = 0; i < 10; i++)
        {
            double a = i * 36 * Math.PI / 180, x = Math.Cos(a), y = Math.Sin(a);
            // (x, y) points outwards and (-y, x) sideways, so each flame leans the same way round.
            // The first one passes (13, 17), (16, 19) and (17, 23).
            clay.Part(Fire, .1).Tube((x * 13, 17 + y * 13, 3), (x * 16 - y * 2, 17 + y * 16 + x * 2, 1.8), (x * 17 - y * 6, 17 + y * 17 + x * 6, .5)); // flames
        }
        // Three discs on one centre, each smaller than the last, leave a wooden ring 2.5 wide and
        // an iron one 1.4 wide.
        clay.Part(Wood).Oval(0, 17, 14.5, 14.5); // rim
        clay.Part(Iron).Soft().Oval(0, 17, 12, 12); // iron band
        clay.Part(Black).Flat(-.2).Oval(0, 17, 10.6, 10.6); // dark inside
        for (int i = 0; i < 4; i++)
        {
            // Each spoke is a full diameter, so four of them 45 degrees apart show as eight arms.
            double a = (i * 45 + 20) * Math.PI / 180, x = Math.Cos(a) * 11, y = Math.Sin(a) * 11;
            clay.Part(Wood).Limb((-x, 17 - y, 1.1), (x, 17 + y, 1.1)); // spokes
        }
        clay.Part(Bone).Oval(0, 17.5, 6.2, 5.8); // skull on the hub
        clay.Part(Bone).Soft().Polygon((-3, 13.5), (5, 13.5), (4.5, 10), (-2.5, 10)); // its jaw
        clay.Grid(-3, 19, """
            .KKK.KKK
            KKOK.KOK
            KKKK.KKK
            ....K...
            ........
            ..K.K.K.
            ..K.K.K.
            """, Bone); // face
        clay.Hover(2);
    }

    /// <summary>A wheel of terror that has not learned to roll alone.</summary>
    [Fuses]
    public static void BizarroWheel(Clay clay)
    {
        clay.Recolour((Fire, Aqua), (Wood, Pink), (Bone, Black));
        Wheel(clay);
        clay.Part(Steel).Limb((0, 9, 1.2), (13, 4, 1.1)).Limb((0, 9, 1.2), (-13, 4, 1.1)); // training wheels
        foreach (int x in (int[])[-14, 14]) clay.Part(Gold).Oval(x, 2.6, 4.6, 4.6).Tint(Red).Oval(x, 2.6, 2.2, 2.2);
        clay.Part(Gold, .1).Oval(9, 30, 3.4, 3).Grid(8, 32, "44", Gold); // bell
    }
}
