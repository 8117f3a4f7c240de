/*
 * Turns clay.Person into a skeletal pope with a crook, a mitre and a gold cross by the near hand.
 * Each piece is one fluent chain inside a lambda over the captured clay.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void DarkPope(Clay clay)
    {
        // The crook's shaft keeps x = 11.5 up to y = 27 before it curls, and the bone oval at
        // (11.5, 11) is the fist around it, so shift both with FarHand. The red stole begins at y
        // = 16, which equals Legs 6 plus Torso 10; new proportions need new points for it.
        clay.Person(new()
        {
            Skin = Bone, Top = Black, Robe = true, Legs = 6, Torso = 10, Width = 5.6, FarHand = (11, 11), NearHand = (-7, 10),
            FarItem = () => clay
                .Part(Gold).Tube((11.5, 1, .9), (11.5, 15, .9), (11.5, 27, .9), (13, 33, 1), (18, 33, 1), (19, 28, 1), (16, 26, .8)) // crook
                .Part(White, .3).Soft().Oval(15.4, 29.4, 2.6, 2.5).Tint(Demon).Oval(15.6, 29.4, 1.6, 1.6).Grid(15, 30, "K/K") // ends in an eye
                .Part(Bone).Oval(11.5, 11, 2, 1.9),
            Chest = () => clay
                .Tint(Gold).Oval(0, .6, 9, 1.2)
                .Part(Red).Soft().Polygon((-3.5, 16), (3.5, 16), (3, 1.5), (-3, 1.5))
                .Tint(Gold).Limb((0, 4, .7), (0, 14, .7)).Limb((-2, 11, .7), (2, 11, .7)),
            Face = () => clay.Grid(0, 23, Faces.Skull, Bone),
            Hat = () => clay
                .Part(Black, .1).Polygon((-6, 24), (-8, 36), (1, 46), (10, 36), (8, 24)) // mitre
                .Tint(Gold).Limb((-7, 25, 1.2), (9, 25, 1.2)).Limb((1, 25, 1), (1, 45, 1)).Limb((-4, 34, .9), (6, 34, .9))
                .Part(Red, .2).Soft().Oval(1, 34, 1.7, 1.8),
            NearItem = () => clay.Grid(-11, 16, "..4../.444./..4../..4..", Gold, line: true),
        });
    }
}
