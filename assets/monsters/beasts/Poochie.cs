namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>A lapdog. Look at its shadow.</summary>
    [Fuses]
    public static void Poochie(Clay clay)
    {
        clay.Part(Black).Flat(.1).Blob((-4, 2), (-8, 8), (-10, 18), (-8, 25), (-13, 32), (-14, 25), (-19, 30), (-18, 22), (-22, 14), (-20, 4), (-14, 0)); // its shadow
        clay.Part(Black).Flat(.1).Tube((-19, 14, 2.2), (-25, 17, 1.8), (-26, 23, .7)).Limb((-26, 20, 1), (-29, 24, .5));
        clay.Grid(-17, 22, "RR...RR/.R...R./......./RRRRRRR/.R.R.R.");
        clay.FarLegs(White, x: (-1, 8), top: 4, radius: (1.8, 1.5));
        clay.Part(White).Oval(-5, 10, 2.6, 2.6).Part(White).Soft().Oval(-2, 6.4, 4, 3.6).Part(White).Soft().Oval(3.6, 6.4, 5, 3.8); // fluffy body
        clay.NearLegs(White, x: (-2.5, 6), top: 4, radius: (2, 1.5));
        clay.Part(White, .1).Oval(6, 12, 3, 3.4).Part(White, .1).Oval(14, 12, 2.4, 3.2); // ears
        clay.Part(White, .2).Oval(10, 13, 4.8, 4.4); // head
        clay.Grid(9, 14, "KK.KK/KW.KW/...../..KK./..PP.");
        clay.Part(Pink).Polygon((9, 17.4), (3, 22), (3, 15.6)).Polygon((9, 17.4), (15, 22), (15, 15.6)).Oval(9, 18, 2, 1.9); // big bow
    }
}
