/*
 * Models a skeletal horse with burning tail, mane and hooves. The recipe goes from back to front:
 * tail, far legs, spine and ribs, near legs, then neck, mane and skull. BoneLegs serves both pairs
 * of legs, so a change to it alters all four.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Bonemare(Clay clay)
    {
        clay.Part(Aqua, .1).Tube((-12, 16, 1.8), (-18, 17, 2.6), (-20, 11, 2), (-22, 7, .6)); // tail of blue fire
        BoneLegs(-7, 8, -.4);
        clay.Part(Bone, -.1).Tube((-12, 16, 2), (-4, 17, 1.6), (4, 16.6, 1.6), (9, 18, 1.8)); // spine
        // Six ribs, 2.4 apart, hang from the spine at y 16; their upper ends run from x -4 to 8.
        for (int i = 0; i < 6; i++) clay.Part(Bone).Tube((-4 + i * 2.4, 16, .9), (-5.6 + i * 2.4, 12, .9), (-3.6 + i * 2.4, 8.6, .6)); // ribs
        clay.Part(Bone).Oval(-10.6, 14, 3, 3.4).Part(Bone).Oval(8.6, 15, 2.6, 3.4); // hip and shoulder
        BoneLegs(-10.5, 7, .05);
        for (int i = 0; i < 5; i++) clay.Part(Bone).Oval(8 + i * 1.2, 18 + i * 2.5, 2, 1.7); // neck
        clay.Part(Aqua, .15).Tube((14, 33, 1.6), (8, 31, 2.6), (5, 25, 2.4), (2, 22, 1.6), (0, 17, .5)); // mane of blue fire
        clay.Tint(White, .2).Tube((11, 32, .6), (7, 28, 1), (4, 23, .6));
        clay.Part(Bone, .1).Blob((10, 29), (12, 33.6), (16, 33), (22, 27.6), (23, 24.4), (20, 23.6), (14, 26)); // skull
        clay.Grid(14, 31, "KKK/KCK/.KK").Grid(20, 27, "K").Grid(18, 25, "K.K.K", Bone);

        // Takes the x of each hip and derives knee and hoof from it. The far pair passes -.4 to be
        // darker; its flames get -.3.
        void BoneLegs(double hind, double front, double lighter)
        {
            foreach (double x in (double[])[hind, front])
            {
                clay.Part(Bone, lighter).Limb((x, 13, 1.5), (x - .6, 7.6, 1)).Oval(x - .6, 7, 1.5, 1.4).Limb((x - .6, 7, 1), (x, 2.6, 1));
                clay.Part(Aqua, lighter + .1).Limb((x - .6, 1.4, 1.7), (x + 1, 1.2, 1.4)).Limb((x - 1, 2, 1), (x - 3, 4, .5)); // burning hoof
            }
        }
    }
}
