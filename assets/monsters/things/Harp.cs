namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>The lady at its front has listened to it for so long that she fell asleep.</summary>
    [Fuses]
    public static void Harp(Clay clay)
    {
        clay.Part(Gold).Blob((-13, 0), (-14, 4), (-6, 5.6), (8, 5.6), (13, 4), (12, 0)); // foot
        clay.Part(Gold, .1).Limb((-10, 5, 2.6), (-13, 30, 2.4)).Oval(-13, 32, 3.4, 3.2).Tint(Red).Oval(-13, 32, 1.4, 1.3); // pillar
        clay.Part(Gold).Tube((-12, 31, 2.4), (-6, 34, 2.4), (0, 30, 2.2), (8, 29, 2.4)); // neck of the harp
        for (int i = 0; i < 4; i++) clay.Patch(White).Flat(.9).Glow().Limb((-6 + i * 3, 6, .5), (-6 + i * 3, i == 0 ? 32 : 29, .5)); // strings
        clay.Part(Aqua).Blob((6, 4), (5, 16), (7, 22), (13, 22), (15, 14), (13, 4)); // her dress is the body of the harp
        clay.Tint(Gold).Limb((5, 15, .8), (15, 15, .8)).Limb((5, 7, .8), (15, 7, .8));
        clay.Part(Gold, .05).Blob((3, 30), (4, 38), (12, 40), (18, 35), (19, 25), (16, 19), (14, 26), (6, 24)); // hair
        clay.Part(Skin, .26).Oval(9, 28, 6, 5.8);
        clay.Grid(6, 30, "....../KK..KK/....../P....P/..MM..");
        clay.Part(Gold, .15).Soft().Blob((2, 30), (4, 36), (11, 37), (16, 33), (15, 30), (9, 32), (5, 31));
        clay.Part(Red).Oval(14, 37, 2.6, 2.2); // rose
        clay.Grid(-20, 41, ".B./.BB/.B./BB.").Glow().Grid(-3, 42, ".P./.PP/.P./PP.").Glow(); // notes
    }
}
