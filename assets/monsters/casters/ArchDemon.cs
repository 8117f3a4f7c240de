/*
 * Turns the clay.Person figure into a robed demon with four horns and a fire over each hand.
 * Lambdas add the belt, collar, face and horns to the proportions set here. FarItem and NearItem
 * share the local function FireBall, which draws on the captured clay parameter.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void ArchDemon(Clay clay)
    {
        // Each fire is centred six units above its hand and one further out: FarHand (12, 14) goes
        // with (13, 20), NearHand (-11, 14) with (-12, 20).
        clay.Person(new()
        {
            Skin = Demon, Top = Crimson, Robe = true, Legs = 7, Torso = 11, Width = 5.6, Arms = 2.2, FarHand = (12, 14), NearHand = (-11, 14),
            FarItem = () => FireBall(13, 20),
            Chest = () => clay.Tint(Gold).Oval(0, .6, 10, 1.4).Oval(0, 9, 7, 1).Limb((0, 1, .8), (0, 9, .8))
                .Part(Gold).Soft().Polygon((-8, 19), (-4, 16), (0, 13), (4, 16), (8, 19), (4, 19), (0, 16), (-4, 19)), // collar
            Face = () => clay.Grid(-1, 24, """
                000...000
                .YYK..YYK
                .........
                ..KKKKKK.
                ...W..W..
                ....00...
                ....00...
                """, Demon),
            Hat = () => clay
                .Part(Black).Tube((-4, 27, 2), (-10, 29, 1.8), (-12, 35, .6)) // four horns
                .Part(Black).Tube((6, 27, 2), (12, 29, 1.8), (14, 35, .6))
                .Part(Black, .1).Tube((-1, 28, 1.6), (-3, 33, 1.3), (-2, 38, .5))
                .Part(Black, .1).Tube((4, 28, 1.6), (6, 33, 1.3), (5, 38, .5)),
            NearItem = () => FireBall(-12, 20),
        });

        // The shapes are offsets from (x, y), so one call places a whole flame. For (13, 20) the
        // tongue runs through (12, 22) and (11, 25) to (13, 28), back above its centre.
        void FireBall(double x, double y)
        {
            clay.Part(Fire, .1).Glow().Oval(x, y, 3.4, 3.2).Tube((x - 1, y + 2, 2.2), (x - 2, y + 5, 1.3), (x, y + 8, .5));
            clay.Tint(Gold, .3).Oval(x, y - .4, 1.8, 1.6);
        }
    }
}
