/*
 * Draws a small demon with a bundle of spears on its back and an oversized horned helmet. One
 * Person call describes it, and the Back lambda uses a loop to place the spears.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Carries his lord's spears, and wears his lord's helmet until he has grown into it.</summary>
    public static void DemonSquire(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Demon, Top = Blue, Sleeve = Demon, Trousers = Demon, Boots = Black,
            Legs = 3, Torso = 6, Width = 4.4, Head = 7, FarHand = (8, 6), NearHand = (-6, 5),
            Back = () =>
            {
                clay.Part(Demon, -.1).Tube((-3, 4, 1.3), (-9, 1.6, 1.1), (-13, 4, .9)).Polygon((-16, 3), (-14, 9), (-10, 5)); // tail
                // Each pass moves the foot of a shaft 2 to the left but its top 5 to the left and
                // 3 down, so the spears fan out: the tops are (-9, 27), (-14, 24) and (-19, 21).
                for (int i = 0; i < 3; i++) // spears
                {
                    clay.Part(Wood).Limb((-2 - i * 2, 5, .8), (-9 - i * 5, 27 - i * 3, .8));
                    // The point moves 5.4 a pass and the base only 5, so later heads lean further
                    // out.
                    clay.Part(Steel, .1).Polygon((-11.4 - i * 5, 26 - i * 3), (-11 - i * 5.4, 34 - i * 3), (-6.4 - i * 5, 27.6 - i * 3));
                }
            },
            Chest = () => clay.Tint(Gold).Oval(0, 4.3, 6, 1),
            Face = () => clay.Grid(0, 14, "YKK.YKK/YKK.YKK/.......").Grid(0, 11, "K.....K/.KKKKK./..W.W.."),
            Hat = () => clay
                .Part(Steel).Clip(bottom: 16).Oval(1, 16, 9.4, 9.4) // helmet, far too big
                .Part(Steel, .15).Soft().Limb((-9, 16.6, 1.5), (11, 16.6, 1.5))
                .Part(Gold).Soft().Limb((1, 24.6, 1.1), (2, 18, 1.1))
                .Part(Bone).Tube((-7, 19, 2), (-12, 21, 1.7), (-12, 27, .5))
                .Part(Bone).Tube((9, 19, 2), (14, 21, 1.7), (14, 27, .5)),
        });
    }
}
