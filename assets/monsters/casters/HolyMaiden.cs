/*
 * Equips clay.Person with a glowing sword in the far hand and a sun banner in the near one.
 * Further lambdas add the silver hair, gold trim, face and crown. Positions are literals, so each
 * item has to be moved by hand when its hand moves.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void HolyMaiden(Clay clay)
    {
        // Both items end with a Skin oval that repeats the hand as a grip: (10, 10) for FarHand
        // (9, 10) and (-8.6, 11) for NearHand (-8, 11). The sun is a grid of seven by seven
        // starting at its upper left, (-20, 29); it stays inside the cloth, which spans x -21 to
        // -10 and narrows to a point at y = 16.
        clay.Person(new()
        {
            Top = White, Robe = true, Legs = 5, Width = 4.6, FarHand = (9, 10), NearHand = (-8, 11),
            Back = () => clay.Part(Snow, -.1).Blob((-5, 22), (-9, 15), (-9, 6), (-5, 3), (0, 8), (3, 18)), // silver hair
            FarItem = () => clay
                .Part(Gold, .35).Glow().Polygon((8.5, 13), (11.5, 13), (11, 30), (10, 33), (9, 30)) // sword of light
                .Tint(White, .4).Limb((10, 14, .5), (10, 30, .5))
                .Part(Gold).Soft().Limb((7, 12.6, .9), (13, 12.6, .9))
                .Part(Skin).Oval(10, 10, 1.9, 1.8),
            Chest = () => clay.Tint(Gold).Oval(0, .5, 9, 1).Oval(0, 7, 7, .8).Limb((0, 1, .7), (0, 7, .7)),
            Face = () => clay.Grid(1, 18, "WB..WB/WB..WB/....../..MM.."),
            Hat = () => clay
                .Part(Snow).Soft().Clip(bottom: 19).Oval(.8, 18.6, 7.2, 6.6).Clip(right: -2.8).Oval(0, 17.5, 6.8, 7)
                .Part(Gold, .1).Soft().Polygon((-4, 21), (-3.5, 24), (-1, 22), (2, 26), (5, 22), (7.5, 24), (8, 21)), // crown
            NearItem = () => clay
                .Part(Wood).Limb((-9, 2, .7), (-9, 32, .7))
                .Part(White).Polygon((-10, 31), (-21, 31), (-21, 19), (-17.5, 16), (-14, 19), (-10, 19)) // banner ...
                .Tint(Gold).Limb((-21, 30.5, .8), (-10, 30.5, .8))
                .Grid(-20, 29, """
                    ...3...
                    .3.3.3.
                    ..343..
                    3345433
                    ..343..
                    .3.3.3.
                    ...3...
                    """, Gold) // ... with a sun
                .Part(Skin, .1).Oval(-8.6, 11, 2, 1.9),
        });
    }
}
