/*
 * Paints a ram-headed pharaoh with a crook, about 58 high. The order is far limbs and staff, torso
 * and dress, collar, head cloth, ram's head, crown and horn, and finally the near arm. The
 * ornaments depend on it: each one lies on the piece drawn just before it or hides a seam between
 * two.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Ramesses(Clay clay)
    {
        clay.Part(Tan, -.4).Limb((8, 14, 5.5), (9, 4, 4)).Limb((10, 2.6, 2.6), (14, 2.4, 2.4)); // far leg
        clay.Part(Tan, -.3).Join(12, 32, 6).Limb((13, 31, 5.4), (21, 24, 4.4)); // far arm
        clay.Part(Gold, .1).Tube((23, 8, 1.3), (23, 44, 1.3)); // staff
        clay.Part(Gold).Soft().Tube((23, 44, 1.6), (25, 50, 1.6), (30, 49, 1.4), (29, 45, .9)); // crook
        clay.Patch(Blue).Limb((22, 30, 1), (24, 30, 1)).Limb((22, 36, 1), (24, 36, 1)); // rings on the staff
        // Drawn after the staff at x 23, so that the hand closes round it.
        clay.Part(Tan, -.1).Oval(22.5, 23, 4, 3.8); // far hand
        clay.Part(Tan).Limb((-7, 14, 6), (-8, 4, 4.6)).Limb((-8, 2.8, 2.8), (-3, 2.5, 2.5)); // near leg
        clay.Part(Tan).Blob((-15, 32), (-8, 38), (8, 38), (15, 32), (13, 18), (8, 11), (-8, 11), (-13, 18)); // torso
        clay.Part(White).Blob((-13, 17), (0, 15), (13, 17), (12, 7), (7, 4), (0, 6), (-8, 4), (-12, 7)); // kilt
        // Covers the line where kilt and torso meet, near y 17.
        clay.Part(Gold).Soft().Limb((-12, 17, 1.7), (12, 17, 1.7)); // belt
        clay.Part(Blue).Soft().Polygon((-2, 16), (4, 16), (3, 3), (-1, 3)).Tint(Gold).Limb((-3, 12, .7), (5, 12, .7)).Limb((-3, 8, .7), (5, 8, .7)); // hanging cloth
        clay.Part(Gold).Blob((-12, 36), (-6, 39), (8, 39), (13, 36), (10, 31), (1, 28), (-9, 31)) // collar
            .Tint(Blue).Tube((-11, 34, .9), (1, 30.5, .9), (11, 34, .9));
        clay.Part(Blue).Polygon((-9, 54), (-12, 34), (-3, 32), (2, 40), (2, 56), (-4, 58)) // head cloth
            .Tint(Gold).Limb((-12, 37, .8), (2, 38, .8)).Limb((-12, 41, .8), (2, 42, .8)).Limb((-12, 45, .8), (2, 46, .8))
            .Limb((-12, 49, .8), (2, 50, .8)).Limb((-12, 53, .8), (2, 54, .8));
        clay.Part(Fur, .15).Blob((-2, 42), (-3, 52), (4, 57), (12, 55), (14, 49), (20, 44), (20, 39), (15, 37), (8, 38), (2, 39)) // ram's head
            .Tint(Tan, .15).Oval(17, 41, 5, 4);
        // The clip comes before the oval it cuts. The oval spans y 44 to 58, and cutting at 52
        // leaves a dome on top of the head.
        clay.Part(Gold, .1).Soft().Clip(bottom: 52).Oval(4, 51, 9, 7); // crown
        clay.Part(Red).Soft().Oval(10, 56, 1.6, 2); // its jewel
        clay.Grid(8, 50, """
            0000..
            .KKKK.
            ..YYK.
            ..YYK.
            """, Fur); // eye
        clay.Grid(17, 43, ".KK/..K"); // nostril
        clay.Grid(14, 39, "KKKKK", Fur); // mouth
        clay.Part(Gold).Soft().Tube((14, 37, 1.5), (14, 33, 1.3), (15, 30, .8)); // beard
        // The points circle back, ending at (3, 47) inside the curl, while the radius falls from
        // 3.6 to 1.2.
        clay.Part(Bone, .1).Tube((3, 53, 3.4), (-5, 53, 3.6), (-8, 46, 3.4), (-3, 41, 2.9), (3, 43, 2.2), (3, 47, 1.2)); // curled horn
        // The ridges turn with the horn: diagonal at the upper bend, level on the left side,
        // upright at the bottom. If the curve moves, these three grids must follow.
        clay.Grid(-8, 53, """
            1......
            .1.....
            ..1....
            """, Bone); // its ridges
        clay.Grid(-10, 47, """
            111
            ....
            111
            """, Bone);
        clay.Grid(-4, 43, "1/1/1", Bone);
        clay.Part(Tan, .05).Join(-11, 32, 7).Limb((-13, 31, 6), (-18, 22, 4.8)).Oval(-18, 17, 5, 4.8); // near arm
        clay.Part(Gold, .1).Limb((-22, 21, 1.8), (-14, 20, 1.8)); // bracer
    }
}
