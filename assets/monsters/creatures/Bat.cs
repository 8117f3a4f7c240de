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

    public static void UndeadBat(Clay clay)
    {
        foreach (int side in (int[])[1, -1]) // torn skin on bone wings
        {
            clay.Part(Rot, -.2).Polygon((side * 4, 14), (side * 12, 23), (side * 17, 18), (side * 16, 13), (side * 13, 14), (side * 12, 8), (side * 8, 11));
            clay.Part(Bone).Limb((side * 12, 23, .9), (side * 24, 17, .6)).Limb((side * 12, 23, .9), (side * 20, 8, .6)).Limb((side * 12, 23, .9), (side * 12, 7, .6));
            clay.Part(Bone, .1).Limb((side * 4, 14, 1.2), (side * 12, 23, 1.1));
        }
        clay.Part(Rot).Oval(.6, 9, 4.6, 4.6).Grid(-2, 10, "44444/.4.4./44444", Bone); // body
        clay.Part(Rot, -.1).Polygon((-5, 18), (-7, 27), (0, 22)).Part(Rot).Polygon((2, 22), (8, 27), (7, 18)); // ears
        clay.Part(Bone, .1).Oval(1, 17, 6, 5.4).Limb((0, 12.6, 1.6), (4.4, 12.6, 1.6)); // skull
        clay.Grid(-1, 19, "KKK.KKK/KRK.KKK/KKK.KKK/...K.../......./K.K.K.K/W.....W");
        clay.Patch(Rot).Limb((6, 16, .5), (7.6, 12.4, .5)).Part(White, .3).Oval(7.8, 11.4, 1.8, 1.8).Grid(8, 12, "R"); // one eye hangs out
        clay.Hover(8);
    }
}
