/*
 * Paints a stone figure out of separate angular polygons, far blocks darker and near blocks
 * lighter, with pixel grids for face, rune and crack. Each grid comes after the block it marks,
 * because the block would otherwise cover it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Golem(Clay clay)
    {
        clay.Part(Slate, -.35).Polygon((8, 24), (16, 22), (17, 14), (10, 14)); // far shoulder
        clay.Part(Slate, -.25).Polygon((11, 14), (19, 14), (20, 6), (12, 5)); // far fist
        clay.Part(Slate, -.35).Polygon((2, 10), (9, 10), (11, 0), (3, 0)); // far leg
        clay.Part(Slate).Polygon((-9, 10), (-1, 10), (0, 0), (-10, 0)); // near leg
        clay.Part(Slate).Polygon((-11, 26), (-6, 30), (8, 30), (12, 25), (9, 10), (4, 7), (-5, 7), (-9, 11)); // torso
        clay.Part(Slate, .1).Polygon((-2, 36), (9, 36), (11, 29), (7, 25), (-1, 25), (-4, 30)); // head
        clay.Grid(0, 33, """
            0000.0000
            0CC0.0CC0
            .CC...CC.
            .........
            ..00000..
            """, Slate); // face
        // The diamond fills x -2 to 2 and y 22 down to 18, inside the torso, and uses the same
        // letter C as the eyes.
        clay.Grid(-2, 22, """
            ..C..
            .C.C.
            C...C
            .C.C.
            ..C..
            """, Slate); // rune
        clay.Part(Green, .1).Soft().Oval(-7, 29, 4, 1.8); // moss
        clay.Part(Green, .1).Soft().Oval(4, 36, 3.6, 1.4); // moss
        // No limb links shoulder and fist: this block ends at y 16, just where the fist below it
        // begins.
        clay.Part(Slate, .1).Polygon((-10, 28), (-18, 25), (-18, 16), (-10, 16)); // near shoulder
        clay.Part(Slate, .1).Polygon((-11, 15), (-20, 16), (-21, 5), (-12, 4)); // near fist
        clay.Grid(-17, 22, "0../.0./.00", Slate); // crack
    }
}
