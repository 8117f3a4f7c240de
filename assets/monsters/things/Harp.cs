namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Harp(Clay clay)
    {
        clay.Part(Gold).Blob((-10, 0), (-11, 4), (-6, 5), (7, 5), (12, 3), (10, 0)); // foot
        clay.Part(Gold).Tube((-8, 4, 3), (-11, 14, 2.6), (-13, 24, 2.4), (-14, 31, 2)); // back
        clay.Part(Gold, .1).Limb((10, 4, 2.2), (11, 30, 2)); // pillar
        clay.Part(Gold, .1).Tube((-14, 31, 2.4), (-8, 34, 2.2), (-1, 29, 2), (5, 30, 2), (11, 34, 2.4)); // neck of the harp
        for (int i = 0; i < 5; i++)
            clay.Patch(White).Flat(.9).Glow().Limb((-7 + i * 3, 6, .5), (-7 + i * 3, 29 - (i == 1 || i == 2 ? 1 : 0), .5)); // strings
        clay.Part(Pink, .3).Oval(11, 20, 6, 5.8); // lady's head
        clay.Part(Gold, .1).Soft().Clip(bottom: 22.5).Oval(10.5, 20.5, 6.7, 6.6); // hair
        clay.Part(Gold, .1).Soft().Tube((5.5, 22, 1.6), (4.5, 18, 1.5), (6, 14, 1)); // curl
        clay.Grid(9, 21, """
            KK..KK
            WK..WK
            ......
            ..MM..
            """); // sleeping face
        clay.Part(White).Soft().Tube((14, 33, 2), (18, 36, 1.6), (17, 40, .8)); // feather
        clay.Grid(-19, 38, ".B./.BB/.B./BB.").Glow(); // note
        clay.Grid(20, 30, ".P./.PP/.P./PP.").Glow(); // note
    }
}
