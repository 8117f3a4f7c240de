/*
 * Models an elephant from tail to ear; the ear comes last because it covers the seam between head
 * and shoulder.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Elephant(Clay clay)
    {
        clay.Part(Slate, -.2).Tube((-17, 18, 1), (-20, 13, .8), (-20, 9, 1.2)); // tail
        clay.FarLegs(Slate, x: (-8, 9), top: 10, radius: (4, 3.1));
        clay.Part(Slate).Blob((-18, 14), (-17, 23), (-9, 28), (3, 27), (10, 22), (9, 11), (0, 8), (-12, 8)); // body
        clay.NearLegs(Slate, x: (-12.5, 4), top: 11, radius: (4.8, 3.5));
        clay.Grid(-13, 2, "W.W.W"); // toes
        clay.Grid(3, 2, "W.W.W"); // toes
        clay.Part(Slate).Blob((6, 24), (9, 31), (16, 32), (21, 27), (20, 19), (13, 15), (7, 18)); // head
        // The radius shrinks from 4 to 1.4, and the last point rises from y 6 to 8, which curls
        // the tip up.
        clay.Part(Slate).Join(17, 22, 5).Tube((17, 22, 4), (21, 15, 3), (21, 9, 2.3), (24, 6, 1.8), (28, 8, 1.4)); // trunk
        clay.Part(Bone, .1).Tube((15.5, 17, 1.8), (19, 13.5, 1.6), (26, 14, .8)); // tusk
        clay.Grid(15, 27, """
            0000
            .WKK
            .WKK
            """, Slate); // eye
        // The pink stays inside the ear's outline and leaves a slate rim around it.
        clay.Part(Slate, .05).Blob((11, 30), (4, 33), (-3, 30), (-5, 23), (-1, 16), (4, 13), (8, 17), (10, 23)) // ear
            .Tint(Pink, -.25).Blob((8, 28), (4, 30), (0, 27), (-1, 22), (2, 17), (4, 16), (6, 20));
    }
}
