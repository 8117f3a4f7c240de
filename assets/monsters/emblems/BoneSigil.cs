/*
 * Shapes a floating emblem: a ring of bones, a glowing triangle inside it and three skulls on the
 * ring. Ring and skulls are computed around the centre (0, 18) with radius 14, so these numbers
 * must change together.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void BoneSigil(Clay clay)
    {
        const int bones = 9;
        for (int i = 0; i < bones; i++) // ring of bones
        {
            // Each bone gives up 4 degrees at either end: with nine bones the first runs from 4 to
            // 36, leaving 8 degrees between neighbours.
            double from = (i * 360.0 / bones + 4) * Math.PI / 180, to = ((i + 1) * 360.0 / bones - 4) * Math.PI / 180;
            double x0 = Math.Cos(from) * 14, y0 = 18 + Math.Sin(from) * 14, x1 = Math.Cos(to) * 14, y1 = 18 + Math.Sin(to) * 14;
            clay.Part(Bone).Limb((x0, y0, 1.2), (x1, y1, 1.2)).Oval(x0, y0, 1.8, 1.8).Oval(x1, y1, 1.8, 1.8);
        }
        clay.Part(Crimson, .2).Glow().Polygon((0, 28), (8.6, 13), (-8.6, 13)).Tint(Black).Polygon((0, 24), (5.6, 14.6), (-5.6, 14.6)); // rune
        clay.Part(Fire, .3).Glow().Soft().Oval(0, 17.6, 3.2, 2.4).Grid(0, 20, "K/K/K/K").Grid(-1, 12, "O.O/.O./.O./.O./O.O").Glow();
        // These angles match the corners of the rune, so each skull sits beyond one of its points;
        // 90 gives (0, 32).
        foreach (double corner in (double[])[90, 210, 330]) // skulls at three corners
        {
            double x = Math.Cos(corner * Math.PI / 180) * 14, y = 18 + Math.Sin(corner * Math.PI / 180) * 14;
            clay.Part(Bone, .15).Oval(x, y, 4.8, 4.4).Limb((x - 1, y - 3.6, 1.6), (x + 1.6, y - 3.6, 1.6));
            clay.Grid(x - 2, y + 1, "KK.KK/KR.KR/..K../...../K.K.K");
        }
        clay.Hover(3);
    }
}
