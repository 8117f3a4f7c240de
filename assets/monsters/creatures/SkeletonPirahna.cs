/*
 * Draws a fish skeleton: tail, backbone and ribs first, then jaw, dark mouth and skull, with eye
 * and teeth on top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void SkeletonPirahna(Clay clay)
    {
        clay.Part(Bone, -.1).Limb((-13, 10, 1.2), (-18, 16, .8)).Limb((-13, 10, 1.2), (-19, 11, .7)).Limb((-13, 10, 1.2), (-18, 4, .8)); // tail
        clay.Part(Bone).Limb((-13, 10, 1.1), (2, 11, 1.5)); // backbone
        // Ribs grow towards the head: the first spans y from 5 to 16, the last from 3.2 to 17.8,
        // and their middles stay on the backbone.
        for (int i = 0; i < 4; i++) // fish bones
            clay.Part(Bone, .05).Tube((-10.6 + i * 3.4, 16 + i * .6, .6), (-9 + i * 3.4, 10.6, 1), (-10.6 + i * 3.4, 5 - i * .6, .6));
        clay.Part(Bone, -.1).Blob((4, 7), (9, 7.6), (17, 6), (16, 2.4), (9, 1), (3, 4)); // lower jaw
        clay.Part(Black).Flat(-.3).Soft().Polygon((6, 11.6), (17, 12), (16, 6), (6, 7.6));
        clay.Part(Bone, .1).Blob((0, 9), (1, 16), (7, 19), (14, 16.6), (18, 12.4), (13, 10.6), (5, 10)); // skull
        clay.Grid(6, 17, "KKKK/KCCK/KCWK/.KK.").Grid(14, 14, "K", Bone);
        clay.Grid(7, 11, "W.W.W.W.W.W/W.W.W.W.W..").Grid(7, 8, ".W.W.W.W.W/W.W.W.W.W.");
        clay.Hover(3);
    }
}
