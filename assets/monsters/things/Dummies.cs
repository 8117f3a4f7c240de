namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void LesserDummyCommon(Clay clay)
    {
        clay.Part(Wood).Limb((0, 1, 1.6), (0, 12, 1.6)); // post
        clay.Part(Wood).Limb((-7, 1.1, 1.2), (7, 1.1, 1.2)); // foot
        clay.Part(Wood).Limb((-12, 15, 1.2), (12, 15, 1.2)); // arms
        clay.Part(Gold, -.2).Limb((-12, 15, 2), (-15, 15, 1.5)); // straw hand
        clay.Part(Gold, -.2).Limb((12, 15, 2), (15, 15, 1.5)); // straw hand
        clay.Part(Tan, .1).Blob((-6.5, 7), (-7.5, 13), (-5, 18.5), (5, 18.5), (7.5, 13), (6.5, 7), (0, 5.5)); // body
        clay.Part(Red).Flat(.6).Soft().Oval(0, 12, 4.6, 4.6); // target
        clay.Patch(White).Flat(.9).Oval(0, 12, 3, 3);
        clay.Patch(Red).Flat(.6).Oval(0, 12, 1.4, 1.4);
        clay.Part(Tan, .2).Oval(0, 24, 6, 5.6); // head
        clay.Grid(-2, 26, """
            K.K.K.K
            .K...K.
            K.K.K.K
            .......
            .KDKDK.
            """); // stitched face
        clay.Part(Leather).Soft().Limb((-4, 18.8, 1), (4, 18.8, 1)); // neck rope
    }
}
