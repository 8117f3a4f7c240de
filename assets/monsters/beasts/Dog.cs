/*
 * Models a dog with white markings, a collar and a floppy ear. Each Tint follows the part it
 * colours, and the ear comes last so that it hangs over the finished head.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Dog(Clay clay)
    {
        clay.Part(Fur, -.1).Tube((-10, 12, 1.6), (-15, 16, 1.5), (-15, 20, .8)).Tint(White).Oval(-15, 20, 2, 1.6); // tail
        clay.FarLegs(Fur, x: (-6, 6), top: 7, radius: (2, 1.4));
        clay.Part(Fur).Blob((-12, 11), (-8, 14.6), (0, 13.6), (7, 15.6), (9, 11), (6, 7), (-2, 7), (-9, 7)); // body
        clay.Tint(White).Oval(-4, 12.6, 3.4, 2.8).Oval(7, 9, 3, 4);
        clay.NearLegs(Fur, x: (-8.5, 4.5), top: 8, radius: (2.6, 1.5));
        clay.Part(Fur).Join(7, 13, 4).Limb((7, 13, 3), (9, 18, 2.8)); // neck
        // The collar goes on before the head, whose chin may then cover it.
        clay.Part(Red).Soft().Limb((5, 15.6, 1.1), (11, 14.2, 1.1)).Part(Gold).Soft().Oval(10, 12.6, 1.2, 1.2); // collar
        clay.Part(Fur, .1).Blob((5, 18), (6, 23), (11, 24), (15, 21.6), (20, 20), (20, 17), (14, 15.6), (8, 15.6)); // head
        // The white reaches to x 21 and y 25, past the head's 20 and 24, so it runs right out to
        // the edge of the muzzle.
        clay.Tint(White, .1).Blob((11, 25), (14, 20.6), (21, 20.4), (21, 15), (12, 14), (13, 19));
        clay.Grid(13, 22, "KK/WK").Grid(19, 21, "KK/KK").Grid(14, 17, "KKKKK", Fur);
        clay.Part(Pink).Soft().Limb((16, 16, 1.2), (16.6, 13, 1.2)); // tongue
        clay.Part(Leather).Soft().Blob((7, 24), (4, 22), (3, 16), (6, 14.4), (9, 18), (10, 23)); // floppy ear
    }
}
