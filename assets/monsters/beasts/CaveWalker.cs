namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void CaveWalker(Clay clay)
    {
        Leg(-8, -14, -17, -.4);
        Leg(1, 0, -3, -.4);
        Leg(8, 14, 15, -.4);
        clay.Part(Rot, -.1).Blob((-16, 10), (-14, 15), (-5, 18.6), (5, 18), (12, 16), (14, 11), (8, 7), (-8, 7)); // body
        foreach (var (x, y) in new[] { (-11, 14), (-5.5, 16), (.5, 16.4), (6, 15) }) // glowing spots
            clay.Part(Aqua, .35).Soft().Oval(x, y, 1.9, 1.5).Tint(White, .3).Oval(x, y, .8, .7);
        clay.Part(Rot, .1).Join(12, 12, 3).Oval(14, 12, 5.4, 5.6); // head without eyes
        clay.Part(Pink, -.1).Soft().Oval(16.4, 12, 3.6, 4.4).Part(Black).Flat(-.4).Soft().Oval(17, 12, 2.4, 3.2); // mouth ring
        clay.Grid(14, 16, "..W.W./W....W/....../W....W/....../W....W/..W.W.");
        Leg(-11, -17, -20, .1);
        Leg(-3, -6, -9, .1);
        Leg(5, 8, 6, .1);

        void Leg(double x, double knee, double foot, double lighter) =>
            clay.Part(Rot, lighter).Limb((x, 9, 1.6), (knee, 13, 1.2)).Limb((knee, 13, 1.1), (foot, .8, .6));
    }
}
