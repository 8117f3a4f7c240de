namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Bat(Clay clay)
    {
        clay.BatWing(Purple, Shadow, shoulder: (4, 13), wrist: (12, 22), tips: [(22, 18), (20, 8), (13, 6), (7, 7)], lighter: -.1); // far wing
        clay.BatWing(Purple, Shadow, shoulder: (-3, 13), wrist: (-11, 22), tips: [(-22, 18), (-19, 8), (-12, 6), (-6, 7)], lighter: .1); // near wing
        clay.Part(Purple, -.1).Polygon((-4, 16), (-5, 25), (1, 19)); // ear
        clay.Part(Purple).Polygon((3, 19), (8, 25), (8, 16)); // ear
        clay.Part(Purple).Oval(1.5, 12, 6.5, 7).Tint(Pink).Oval(3, 7.5, 3.6, 3); // body
        clay.Grid(0, 16, """
            0....0
            KY..YK
            .YK.KY
            """, Purple); // eyes
        clay.Grid(0, 11, """
            KKKKKK
            KW..WK
            .W..W.
            """); // fangs
        clay.Part(Purple).Limb((-1, 5, 1), (-1, 3.5, 1)).Limb((4, 5, 1), (4, 3.5, 1)); // feet
        clay.Hover(8);
    }
}
