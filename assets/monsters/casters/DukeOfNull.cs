/*
 * Reworks clay.Person so that the whole head reads as one eyeball. Face layers veins, iris, pupil
 * and lid where others put features, while further lambdas supply the cape, cane, belt, ruff and
 * crown.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>A nobleman who sees everything: his head is an eye.</summary>
    [Fuses]
    public static void DukeOfNull(Clay clay)
    {
        // Purple and gold ovals share the centre (3.4, 20.6) and the pupil grid starts at (2, 23),
        // so the gaze turns properly only if all three shift together. The lid is clipped at y =
        // 24, above the pupil, which keeps the eye open. Hat also draws the ruff, although that
        // sits lower, at y 12 to 17.
        clay.Person(new()
        {
            Skin = White, Top = Shadow, Trousers = Black, Boots = Black, Glove = White, Legs = 6, Torso = 9, Width = 4.8,
            FarHand = (11, 10), NearHand = (-6, 9), Head = 8.6, HeadX = .6,
            Back = () => clay
                .Part(Black, -.1).Blob((-6, 16), (5, 16), (7, 6), (6, 1), (-4, 0), (-15, 1), (-12, 9)) // cape of stars
                .Grid(-12, 8, "Y......./....W.../......../W....Y../.....W../........"),
            FarItem = () => clay
                .Part(Gold).Limb((12, 1, .8), (12, 12, .8)).Part(Aqua, .2).Oval(12, 14, 2.2, 2.1) // cane
                .Part(White).Oval(11.5, 10, 2, 1.9),
            Chest = () => clay.Tint(Gold).Oval(0, 6.4, 7, .8).Grid(0, 12, "Y/./Y"),
            Face = () => clay
                .Tint(Pink, -.1).Limb((-7, 21, .4), (-3, 23, .4)).Limb((-6, 18, .4), (-2, 19, .4)) // veins
                .Patch(Purple, .1).Oval(3.4, 20.6, 4.4, 4.8).Tint(Gold).Oval(3.4, 20.6, 3, 3.4)
                .Grid(2, 23, "WKK/KKK/KKK/KKK/.K.")
                .Part(Shadow, .15).Soft().Clip(bottom: 24).Oval(.6, 21.2, 9, 8.4), // a heavy lid
            Hat = () => clay
                .Part(White, .1).Blob((-8, 14.6), (-6, 17), (-3, 15.6), (1, 17), (4.4, 15.6), (8, 17), (10, 14.6), (6, 12), (1, 13), (-5, 12)) // ruff
                .Part(Gold).Polygon((-5, 28), (-6, 33.6), (-2.6, 31), (0, 35), (3, 31), (6.4, 33.6), (5.4, 28))
                .Grid(-1, 30, "PP"),
        });
    }
}
